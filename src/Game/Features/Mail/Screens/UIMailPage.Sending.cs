/*
 * Drives the writing form and the list of sent letters beside it. ShowForm switches the same
 * fields between writing and reading, depending on whether it is given a letter's id, and then
 * redraws the list so that the highlight follows. TrySend checks the trimmed text and the postage
 * before SendMail asks the server; OpenNumberPad sets the amount to attach. After a letter is sent
 * or removed, the reply updates the mail tables first and then returns to an empty form.
 */
using System.Globalization;
using DB;
using DB.game.mail;
using Engine.UI;
using TBL.Mail;
using UIExtension;

namespace Game;

// What one writes: a form, and beside it what was sent before, which can be read in the same form.
public sealed partial class UIMailPage
{
    private const int HowMuch = 921000011, IncompleteLetter = 9000056, TooLong = 5400200, CannotPay = 100696, Sent = 9000058;

    [Authored] private ScrollView sentmail_Scrollview = null!;
    [Authored] private SceneObject sentmailempty_Obj = null!;
    [Authored] private SceneObject sendmailtitle_Obj = null!;
    [Authored] private SceneObject sentmailtitle_Obj = null!;
    [Authored] private InputField sendReceiver_Input = null!;
    [Authored] private InputField sendContents_Input = null!;
    [Authored] private Image sendAttachGoldIcon_Image = null!;
    [Authored] private TextGraphic sendAttach_Text = null!;
    [Authored] private Button sendAttach_Btn = null!;
    [Authored] private Image sendPayType_Image = null!;
    [Authored] private TextGraphic sendPay_Text = null!;
    [Authored] private Button send_Btn = null!;
    [Authored] private Button sendRemove_Btn = null!;
    [Authored] private Button sendNew_Btn = null!;

    /// <summary>
    /// Goes out with the letter in SendMail. Reading a sent letter overwrites it with that letter's
    /// amount, and ShowSendMail puts it back to 0 before writing starts again.
    /// </summary>
    private int _attachedValue;

    /// <summary>The letter that is read, 0 while one writes.</summary>
    private MailUid _selectedSentMail;

    /// <summary>
    /// Prices and limits come from the first row of the table, which therefore must not be empty.
    /// </summary>
    private static SendMailInfo Postage => SendMailInfo.Array_[0];

    private void RefreshSendMail()
    {
        ShowSendMail();
        sentmail_Scrollview.VerticalPosition = 1;
    }

    /// <summary>
    /// Rebuilds the rows, newest first, without touching the input fields; that is why OnMailUpdate
    /// can call it while a letter is being written.
    /// </summary>
    private void UpdateSentMailList()
    {
        var letters = Mails.mail_history.OrderByDescending(static mail => mail.send_date).ToArray();
        sentmailempty_Obj.Show(letters.Length == 0);
        using var rows = new PooledRows<SentMailSlot>(sentmail_Scrollview.Content);
        foreach (var letter in letters) rows.Next().SetData(letter, letter.mail_uid == _selectedSentMail, () => ShowSentMailContents(letter));
    }

    /// <summary>An empty form.</summary>
    private void ShowSendMail()
    {
        ShowForm(default, "", "", 0);
        ShowPostage();
        send_Btn.OnClick.Set(TrySend);
        sendAttach_Btn.OnClick.Set(OpenNumberPad);
    }

    private void ShowPostage()
    {
        sendPayType_Image.Sprite = Global.UIManager.GetCostIconSprite(Postage.NeedCostType);
        sendPay_Text.Text = Postage.NeedCostValue.ToString("n0", CultureInfo.InvariantCulture);
        // The colour warns of too little money but blocks nothing; TrySend makes the same
        // comparison before sending.
        sendPay_Text.Color = RecordHost.Player.GetCostType(Postage.NeedCostType) < Postage.NeedCostValue ? Palette.Danger : Palette.Text;
    }

    private void ShowSentMailContents(t_send_mail_history letter)
    {
        ShowForm(letter.mail_uid, letter.receiver_character_name, letter.message, letter.count[0]);
        sendNew_Btn.OnClick.Set(ShowSendMail);
        sendRemove_Btn.OnClick.Set(() => RemoveSendMailHistory(letter.mail_uid).LeaveRunning());
    }

    /// <summary>
    /// A default id means writing: fields are editable and the send button shows. Any other id
    /// means reading: fields are locked, and the buttons for a new letter and for removal show
    /// instead.
    /// </summary>
    private void ShowForm(MailUid read, string receiver, string contents, int attached)
    {
        var isWriting = read == default;
        // Must be set before UpdateSentMailList below, which compares each row with it to
        // highlight the open letter.
        _selectedSentMail = read;
        (sendReceiver_Input.Text, sendContents_Input.Text) = (receiver, contents);
        (sendReceiver_Input.ReadOnly, sendContents_Input.ReadOnly) = (!isWriting, !isWriting);
        sendAttachGoldIcon_Image.Sprite = Global.UIManager.GetCostIconSprite(Postage.AttachCostType);
        Attach(attached);
        // A letter that took no money along says nothing of it.
        sendAttachGoldIcon_Image.Show(isWriting || attached > 0);
        sendAttach_Text.Show(isWriting || attached > 0);
        sendmailtitle_Obj.Show(isWriting);
        sentmailtitle_Obj.Show(!isWriting);
        sendAttach_Btn.Interactable = isWriting;
        send_Btn.Show(isWriting);
        sendNew_Btn.Show(!isWriting);
        sendRemove_Btn.Show(!isWriting);
        UpdateSentMailList();
    }

    private void Attach(int amount)
    {
        _attachedValue = amount;
        sendAttach_Text.Text = amount.ToString("n0", CultureInfo.InvariantCulture);
    }

    private void OpenNumberPad()
    {
        // The postage has to be left over.
        var own = RecordHost.Player.GetCostType(Postage.AttachCostType) - (Postage.AttachCostType == Postage.NeedCostType ? Postage.NeedCostValue : 0);
        // The upper limit is what is left after postage, held between 0 and AttachCostMax. With
        // 5000 owned, postage of 100 in the same currency and a maximum of 3000, the limit is
        // 3000; with 50 owned, the remainder of -50 becomes 0.
        Global.UIManager.OpenUI<UINumberPadPopup>(false)?.SetValueInfo(
            TextExtension.GetText(HowMuch), _attachedValue, 0, (int)Math.Clamp(own, 0, Postage.AttachCostMax), showMaxBtn: false, selectedStatus: true, amount =>
            {
                Global.UIManager.CloseUI<UINumberPadPopup>(false);
                // The page may be gone by the time the number is confirmed; the number pad is
                // closed either way.
                if (this) Attach(amount);
            });
    }

    private void TrySend()
    {
        // Trimming comes first, so a text of spaces counts as empty and outer spaces do not count
        // towards the length limit. The first failed check shows its message and ends the attempt.
        var (receiver, contents) = (sendReceiver_Input.Text.Trim(), sendContents_Input.Text.Trim());
        if (receiver.Length == 0 || contents.Length == 0) Global.UIManager.OpenMsgPopup(IncompleteLetter);
        else if (receiver.Length > sendReceiver_Input.CharacterLimit || contents.Length > sendContents_Input.CharacterLimit) Global.UIManager.OpenMsgPopup(TooLong);
        else if (RecordHost.Player.GetCostType(Postage.NeedCostType) < Postage.NeedCostValue) Global.UIManager.OpenMsgPopup(CannotPay);
        else SendMail(receiver, contents).LeaveRunning();
    }

    private Task SendMail(string receiver, string contents) => Requests.Ask(
        server => server.SendMailCost(receiver, "", contents, Postage.AttachCostType, _attachedValue),
        reply =>
        {
            Global.UIManager.OpenMsgPopup(Sent);
            // The tables are updated even if the page has gone. They must come before
            // RefreshSendMail, which builds the sent list from them.
            Global.DataManager.UpdateMailTables(reply.outMailTables, showRewardFailMsg: false);
            if (this) RefreshSendMail();
        });

    private Task RemoveSendMailHistory(MailUid uid) => Requests.Ask(
        server => server.DeleteMailHistoryUids([uid]),
        reply =>
        {
            Global.DataManager.UpdateMailTables(reply.outMailTables, showRewardFailMsg: false);
            // The removed letter may still stand in the form, so the form is emptied, which also
            // clears the selection and redraws the list.
            if (this) ShowSendMail();
        });
}
