using DB.game.mail;
using Engine.UI;

namespace Game;

/// <summary>A letter that was sent.</summary>
public sealed partial class SentMailSlot : Component
{
    [Authored] private TextGraphic link_sentmail_to = null!;
    [Authored] private TextGraphic link_sentmail_contents = null!;
    [Authored] private SceneObject link_selected = null!;
    [Authored] private Button link_sentmailslottouch = null!;

    public void SetData(t_send_mail_history mail, bool isChosen, Action choose)
    {
        link_sentmail_to.Text = mail.receiver_character_name;
        link_sentmail_contents.Text = mail.message;
        link_selected.Show(isChosen);
        link_sentmailslottouch.OnClick.Set(choose);
    }
}
