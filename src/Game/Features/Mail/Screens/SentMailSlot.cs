/*
 * Fills one row of the sent list from a history entry and reports a press through the given
 * action. Only the first attachment is shown, and its id is read as a currency.
 */
using System.Globalization;
using DB.game.mail;
using Engine.UI;

namespace Game;

/// <summary>A letter that was sent.</summary>
public sealed partial class SentMailSlot : Component
{
    [Authored] private TextGraphic link_sentmail_to = null!;
    [Authored] private TextGraphic link_sentmail_contents = null!;
    [Authored] private SceneObject link_sentmail_attach = null!;
    [Authored] private Image _coin = null!;
    [Authored] private TextGraphic link_sentmail_attachvalue = null!;
    [Authored] private SceneObject link_selected = null!;
    [Authored] private Button link_sentmailslottouch = null!;

    public void SetData(t_send_mail_history mail, bool isChosen, Action choose)
    {
        link_sentmail_to.Text = mail.receiver_character_name;
        link_sentmail_contents.Text = mail.message;
        // Index 0 is read without a check, so the arrays need at least one entry; a count of 0
        // hides the attachment.
        link_sentmail_attach.Show(mail.count[0] > 0);
        _coin.Sprite = Global.UIManager.GetCostIconSprite((eCostType)mail.reward_type_id[0]);
        // Grouped the same in every locale: 12500 becomes 12,500.
        link_sentmail_attachvalue.Text = mail.count[0].ToString("n0", CultureInfo.InvariantCulture);
        link_selected.Show(isChosen);
        link_sentmailslottouch.OnClick.Set(choose);
    }
}
