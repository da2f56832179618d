using Engine.UI;

namespace Game;

/// <summary>Two buttons in one place: one begins something, the other is shown while it goes on, and ends it.</summary>
[Authored]
public partial class ButtonPair
{
    public Button Begin = null!;
    public Button End = null!;

    public void Show(bool isOffered, bool isOn, Action onTap)
    {
        Begin.Offer(isOffered && !isOn, onTap);
        End.Offer(isOffered && isOn, onTap);
    }
}
