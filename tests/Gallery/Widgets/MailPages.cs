/*
 * Shows the mail page with sample letters: the list, an opened letter and the writing tab.
 * MailPages.Open puts three received and two sent letters into the data manager and then opens the
 * page. The other exhibits start from that page and press a button or switch a tab on it.
 */
using DB;
using DB.game.mail;
using Game;

namespace Gallery.Widgets;

[Exhibit("mail", "Letters, and what lies in them")]
internal static class MailPage
{
    public static void Build(Stage stage) => MailPages.Open(stage);
}

[Exhibit("mail-read", "A letter from somebody else")]
internal static class MailReading
{
    public static void Build(Stage stage) => MailPages.Press(MailPages.Open(stage), "BtnRead");
}

[Exhibit("mail-write", "Writing to somebody")]
internal static class MailWriting
{
    /// <summary>
    /// Picks the third toggle by its order in the page, so adding or moving toggles ahead of it
    /// would open something else.
    /// </summary>
    public static void Build(Stage stage) => MailPages.Open(stage).Owner.GetComponentsInChildren<Engine.UI.Toggle>()[2].IsOn = true;
}

internal static class MailPages
{
    public static UIMailPage Open(Stage stage)
    {
        var screens = Missions.Start(stage);
        Client.Read<TBL.Mail.Loader>();
        var now = NetworkDevice.Now;
        var mails = MailTables.Create();
        // The three reward arrays run side by side in five places: place 0 of the first letter
        // means a cost of type 1, 250 of it, and the zeros are empty places. The second letter
        // sets none. Expiry is counted from now, so one letter has 50 minutes left and others have
        // days.
        mails.mail_list =
        [
            new t_mail { mail_uid = 1, mail_type = eMailType.FromOtherPlayer, sender_character_name = "Wick", message = "I found your umbrella. <b>It found me</b>, rather.", expire_date = now.AddDays(13).AddHours(4), reward_type = [eMailRewardType.Cost, 0, 0, 0, 0], reward_type_id = [1, 0, 0, 0, 0], count = [250, 0, 0, 0, 0] },
            new t_mail { mail_uid = 2, mail_type = eMailType.FromOtherPlayer, sender_character_name = "Moth", message = "Tea?", expire_date = now.AddMinutes(50) },
            new t_mail { mail_uid = 3, mail_type = eMailType.DungeonClear, expire_date = now.AddDays(6), reward_type = [eMailRewardType.Item, 0, 0, 0, 0], reward_type_id = [1010102, 0, 0, 0, 0], count = [1, 0, 0, 0, 0] },
        ];
        mails.mail_history =
        [
            new t_send_mail_history { mail_uid = 4, receiver_character_name = "Moth", message = "Come and see the new lamp.", send_date = now, count = [0, 0, 0, 0, 0] },
            new t_send_mail_history { mail_uid = 5, receiver_character_name = "Wick", message = "For the umbrella, and for the next one.", send_date = now, reward_type_id = [1, 0, 0, 0, 0], count = [1_000_000, 0, 0, 0, 0] },
        ];
        // The letters must be handed over before the page opens, since the page is given nothing
        // itself.
        Global.DataManager.SetMailTables(mails);
        return screens.OpenUIScene<UIMailPage>()!;
    }

    /// <summary>
    /// Takes the first button with exactly this name, so among several letters the earliest in the
    /// page answers. First throws if there is none.
    /// </summary>
    public static void Press(UIMailPage page, string button) =>
        page.Owner.GetComponentsInChildren<Engine.UI.Button>().First(found => found.Name == button).OnClick.Invoke();
}
