using DB.game;
using DB.game.mail;
using Engine.UI;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>A letter in the list: what it says, what lies in it, and how long it stays.</summary>
public sealed partial class MailSlot : Component
{
    internal static readonly TimeTexts TimeLeft = new(Days: 600007, Hours: 600008, Minutes: 600009, Seconds: 600014, Over: 600013);

    [Authored] private TextGraphic text_MailTitle = null!;
    [Authored] private TextGraphic text_MailDesc = null!;
    [Authored] private Countdown text_RemainTime = null!;
    [Authored] private RewardItemSlot[] itemRewardSlot = [];
    [Authored] private Button reciveButton = null!;
    [Authored] private Button showMailButton = null!;

    /// <param name="take">For letters of the harbour; what players write is read first.</param>
    public void SetData(t_mail mail, Action<t_mail> take, Action<t_mail> read)
    {
        text_MailTitle.Text = mail.TitleText();
        text_MailDesc.Text = mail.MessageText();
        text_RemainTime.Show(mail.expire_date, TimeLeft);
        itemRewardSlot.Show(mail.Parts());
        var isLetter = mail.IsFromPlayer();
        reciveButton.Show(!isLetter);
        showMailButton.Show(isLetter);
        reciveButton.OnClick.Set(() => take(mail));
        showMailButton.OnClick.Set(() => read(mail));
    }
}
