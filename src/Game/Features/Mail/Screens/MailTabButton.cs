/*
 * Labels a toggle from its table row and passes a choice on to the mailbox.
 */
using Engine.UI;
using TBL.Mail;
using UIExtension;

namespace Game;

/// <summary>A tab of the mailbox.</summary>
public sealed partial class MailTabButton : Component
{
    [Authored] private QXToggle _toggle = null!;

    public void Fill(MailTab row, Action choose)
    {
        _toggle.SetText(TextExtension.GetText(row.TabTypeDesc));
        // The toggle also reports being switched off, which must not count as a choice.
        _toggle.OnValueChanged.Set(isOn =>
        {
            if (isOn) choose();
        });
    }

    public void Choose() => _toggle.SetForced(true);

    public void ShowDot(bool hasMail) => _toggle.SetNotify(hasMail);
}
