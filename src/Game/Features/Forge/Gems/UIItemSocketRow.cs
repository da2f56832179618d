using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>Some colours of sockets side by side.</summary>
public sealed partial class UIItemSocketRow : Component
{
    [Authored] private UIItemSocketSlot[] slots = [];

    /// <param name="first">The place of the first colour; those beyond the last stay empty.</param>
    public void Show(int first)
    {
        foreach (var (i, slot) in slots.Index())
        {
            var color = ColorTypeInfo.Array_.ElementAtOrDefault(first + i);
            slot.Show(color is not null);
            slot.SetSocketColorType(color);
        }
    }
}
