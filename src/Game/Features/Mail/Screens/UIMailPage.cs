/*
 * Opens the mailbox, builds its tabs and switches between received mail and the writing form.
 * OnTabChange is the central switch: it records the tab in _mailType, shows one of the two panels
 * and refreshes it. The page listens for MailUpdate from opening until it is destroyed, and
 * redraws the dots and the visible list from the shared mail tables. ListOf decides under which
 * tab a mail stands, for the lists, the dots and the choice of the first tab alike.
 */
using DB.game.mail;
using Engine.UI;
using TBL.Mail;

namespace Game;

/// <summary>The mailbox: what came, by tabs, and what one writes to others.</summary>
public sealed partial class UIMailPage : UIScene
{
    [Authored] private Transform _tabs = null!;
    [Authored] private SceneObject recvMailObj = null!;
    [Authored] private SceneObject sendMailObj = null!;

    private readonly List<(eMailTabType Type, MailTabButton Tab)> _shownTabs = [];
    private eMailTabType _mailType;

    private static MailTables Mails => Global.DataManager.MailTable;

    /// <summary>Closes the topmost thing.</summary>
    public void OnBackButton()
    {
        // An open letter lies over the page, so going back closes it first and leaves the scene on
        // the next press.
        if (showMailContents_Obj.Active) showMailContents_Obj.SetActive(false);
        else Global.UIManager.CloseScene(false, true);
    }

    /// <summary>Who had too little for the postage may have bought some.</summary>
    public override void RestoreFromForceHidden()
    {
        base.RestoreFromForceHidden();
        if (_mailType == eMailTabType.SendMail) ShowPostage();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        showMailContents_Obj.SetActive(false);
        reciveAllButton.OnClick.Set(OnClick_ReciveMailAll);
        using (var tabs = new PooledRows<MailTabButton>(_tabs))
            foreach (var row in MailTab.Array_)
            {
                var tab = tabs.Next();
                tab.Fill(row, () => OnTabChange(row.TabType));
                _shownTabs.Add((row.TabType, tab));
            }
        // Falls back to Normal when no tab has mail: Array.Find then yields the enum's default,
        // which is treated as None.
        var first = _GetOpenMailTabType();
        foreach (var (type, tab) in _shownTabs)
            if (type == first) tab.Choose();
        UpdateMailTab();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.MailUpdate, OnMailUpdate);
    }

    protected override void OnDestroyed()
    {
        // The manager may already be gone during teardown, hence the null check.
        Global.EventTriggerManager?.Hear(false, QXEventTriggerType.MailUpdate, OnMailUpdate);
        base.OnDestroyed();
    }

    /// <summary>What players write stands with the other letters.</summary>
    private static eMailTabType ListOf(t_mail mail) => mail.Tab() == eMailTabType.SendMail ? eMailTabType.Normal : mail.Tab();

    /// <summary>The first with mail in it.</summary>
    private static eMailTabType _GetOpenMailTabType() => Array.Find((eMailTabType[])[eMailTabType.Normal, eMailTabType.System, eMailTabType.ShopMail],
        static type => Mails.mail_list.Exists(mail => ListOf(mail) == type)) is not eMailTabType.None and var first ? first : eMailTabType.Normal;

    private void UpdateMailTab()
    {
        // ListOf turns SendMail into Normal, so the writing tab never gets a dot.
        foreach (var (type, tab) in _shownTabs) tab.ShowDot(Mails.mail_list.Exists(mail => ListOf(mail) == type));
    }

    private void OnTabChange(eMailTabType type)
    {
        // Choosing the open tab again does nothing; otherwise a half-written letter would be wiped
        // by RefreshSendMail.
        if (type == _mailType) return;
        _mailType = type;
        recvMailObj.SetActive(type != eMailTabType.SendMail);
        sendMailObj.SetActive(type == eMailTabType.SendMail);
        if (type == eMailTabType.SendMail) RefreshSendMail();
        else RefreshRecvMail(fromTop: true);
    }

    /// <summary>Mail that comes while one looks shows at once; a letter that is being written stays.</summary>
    private void OnMailUpdate(object[] args)
    {
        UpdateMailTab();
        if (_mailType == eMailTabType.SendMail) UpdateSentMailList();
        else RefreshRecvMail(fromTop: false);
    }
}
