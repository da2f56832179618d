using Engine.Text;

namespace Engine.UI;

/// <summary>A plain text. It shows every character as it is written.</summary>
public sealed partial class Label : TextGraphic
{
    private protected override Tags TagsInUse => Tags.None;
}
