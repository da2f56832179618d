using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A line that is sent at a press. It is kept with return; whoever leaves it otherwise has changed nothing.</summary>
public sealed partial class UIMacroBlock : UIComponent
{
    [Authored] private Button linkSendButton = null!;
    [Authored] private InputField linkMacroText = null!;

    /// <summary>The message that stands here until the player writes something else.</summary>
    [Authored] private int MacroNumber;
    [Authored] private int MacroIndexNumber;
    private Action<string>? _onSendMessage;

    private string Line => Global.ChatManager.MacroList.GetValueOrDefault(MacroIndexNumber) ?? TextExtension.GetText(MacroNumber);

    public void SetMessage(Action<string> onMessage)
    {
        _onSendMessage = onMessage;
        MacroReset();
    }

    protected override void OnCreated()
    {
        linkSendButton.OnClick.Set(() => _onSendMessage?.Invoke(Line));
        linkMacroText.OnSubmit.Set(MacroChange);
        linkMacroText.OnDeselected.Set(_ => MacroReset());
    }

    private void MacroReset() => linkMacroText.Text = Line;

    private void MacroChange(string inputField)
    {
        Global.ChatManager.MacroList[MacroIndexNumber] = inputField;
        Global.ChatManager.SaveChatContainer();
    }
}
