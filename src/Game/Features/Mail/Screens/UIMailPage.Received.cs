/*
 * Lists received mail for the open tab, shows one letter in detail, and takes or discards mail
 * through the server. RefreshRecvMail refills _currentMailList, which the rows and the take-all
 * button read. Each way of taking or discarding ends in Take, which picks the mails that fit and
 * passes their ids to ReceiveMail. The replies go into the shared mail tables; nothing here
 * redraws the list afterwards, which is left to OnMailUpdate.
 */
using System.Globalization;
using DB;
using DB.game.mail;
using Engine.UI;
using UIExtension;

namespace Game;

// What came.
public sealed partial class UIMailPage
{
    private const int HowMany = 600005, AskToTake = 9000057, AskToThrowAway = 9000059;

    private readonly List<t_mail> _currentMailList = [];

    [Authored] private ListView scrollView = null!;
    [Authored] private TextGraphic mailCount = null!;
    [Authored] private Button reciveAllButton = null!;
    [Authored] private SceneObject emptyListReason = null!;
    [Authored] private SceneObject showMailContents_Obj = null!;
    [Authored] private TextGraphic showMailSender_Text = null!;
    [Authored] private SceneObject _attached = null!;
    [Authored] private Image _attachedIcon = null!;
    [Authored] private TextGraphic showMailAttach_Text = null!;
    [Authored] private ScrollView showMailContents_Scrollview = null!;
    [Authored] private TextGraphic showMailContents_Text = null!;
    [Authored] private Button showMailReceive_Btn = null!;
    [Authored] private Button showMailRemove_Btn = null!;

    /// <summary>What stays longest stands first.</summary>
    private void RefreshRecvMail(bool fromTop)
    {
        _currentMailList.Clear();
        _currentMailList.AddRange(Mails.mail_list.Where(mail => ListOf(mail) == _mailType).OrderByDescending(static mail => mail.expire_date).ThenBy(static mail => mail.mail_type));
        // The row callback looks mail up by index in _currentMailList, so the list must be filled
        // before this call and keep its order while rows are shown.
        scrollView.Show<MailSlot>(_currentMailList.Count, (row, index) => row.SetData(_currentMailList[index], OnClick_ReciveMail, OnClick_ShowMail), fromTop);
        emptyListReason.Show(_currentMailList.Count == 0);
        mailCount.Text = TextExtension.GetText(HowMany, _currentMailList.Count);
        reciveAllButton.Interactable = _currentMailList.Exists(static mail => !mail.IsFromPlayer());
    }

    private void OnClick_ReciveMail(t_mail mail) => Take([mail], showReward: true);

    /// <summary>What goes first is taken first, as much as there is room for.</summary>
    private void OnClick_ReciveMailAll() => Take(_currentMailList.Where(static mail => !mail.IsFromPlayer()).Reverse(), showReward: true);

    private void OnClick_ShowMail(t_mail mail)
    {
        // Just the first attachment is shown; both arrays need at least one entry. An amount of 0
        // hides the attachment and offers removal in place of receiving.
        var amount = mail.count[0];
        showMailSender_Text.Text = mail.sender_character_name;
        showMailContents_Text.Text = mail.MessageText();
        showMailAttach_Text.Text = amount.ToString("n0", CultureInfo.InvariantCulture);
        _attachedIcon.Sprite = Global.UIManager.GetCostIconSprite((eCostType)mail.reward_type_id[0]);
        _attached.Show(amount > 0);
        showMailReceive_Btn.Show(amount > 0);
        showMailRemove_Btn.Show(amount <= 0);
        showMailReceive_Btn.OnClick.Set(() => Ask(AskToTake));
        showMailRemove_Btn.OnClick.Set(() => Ask(AskToThrowAway));
        showMailContents_Obj.SetActive(true);
        showMailContents_Scrollview.VerticalPosition = 1;

        // Receiving and throwing away differ in the question alone: both confirm into the same
        // Take, without the reward popup.
        void Ask(int question) => Global.UIManager.OpenMsgPopup(question, null, () =>
        {
            Take([mail], showReward: false);
            showMailContents_Obj.SetActive(false);
        });
    }

    private void Take(IEnumerable<t_mail> mails, bool showReward)
    {
        var room = new MailRoom(RecordHost.Player);
        // ToArray makes the lazy query run here, so room.Take has seen each mail in order before
        // room.Tell is called.
        var fitting = mails.Where(room.Take).Select(static mail => mail.mail_uid).ToArray();
        room.Tell();
        // With no fitting mail, no empty request is sent; the list is fetched anew instead.
        if (fitting.Length > 0) ReceiveMail(fitting, showReward).LeaveRunning();
        else RequestRefreshMailList().LeaveRunning();
    }

    private async Task ReceiveMail(MailUid[] uidList, bool showReward)
    {
        var isTaken = await Requests.Ask(server => server.MailRewardList(uidList), reply =>
        {
            Global.DataManager.UpdateMailTables(reply.outMailTables, showRewardFailMsg: false);
            if (showReward) Global.UIManager.OpenUI<UICommonRewardPopup>(false)?.InitRewardList(reply.outRewardInfo);
        });
        // What is shown may be older than what the servers know.
        if (!isTaken) await RequestRefreshMailList();
    }

    private static Task RequestRefreshMailList() => Requests.Ask(static server => server.RefreshMailList(), static reply => Global.DataManager.SetMailTables(reply.outMailTables));
}
