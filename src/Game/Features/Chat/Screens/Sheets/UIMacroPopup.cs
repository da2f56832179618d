using Engine.UI;

namespace Game;

/// <summary>Lines that the player sends often.</summary>
public sealed partial class UIMacroPopup : ChatSheet
{
    [Authored] private Button linkMacroCloseButton = null!;
    [Authored] private UIMacroBlock[] blocks = [];

    /// <param name="onSend">Gets the line, and that it has no tags of ours.</param>
    public void OpenMacroPopup(Action<string, bool> onSend)
    {
        linkMacroCloseButton.OnClick.Set(Close);
        Show();
        foreach (var block in blocks)
        {
            block.SetMessage(line =>
            {
                onSend(line, false);
                Close();
            });
        }
    }
}
