/*
 * Checks the mail page: claiming gifts, reading letters and sending them. Receive puts letters
 * into the data manager before Open shows the page, and buttons are then pressed by name. What the
 * page asks of the server is read from Counter.Taken and Counter.Sent, and what it tells the
 * player from Told. One test asks MailRoom directly whether a gift still fits the bag.
 */
using DB.game;
using DB.game.mail;
using Engine.UI;
using Game.Tests.Features.Shop;

namespace Game.Tests.Features.Mail;

public sealed class MailTests : ShopHost
{
    private const int Broth = 310001;

    [Fact]
    public void Claiming_all_takes_what_fits_the_oldest_first_and_tells_what_does_not()
    {
        // One gift of 60 brings the gold to 1,999,999,960; a second would bring it to
        // 2,000,000,020 and is refused.
        Have(eCostType.Gold, 1_999_999_900);
        // The letter that expires soonest counts as the oldest, so the order tried is 3, 2, 1.
        // Letter 4 comes from another player and is not claimed along with the event mail.
        Receive(Letter(1, eMailType.Event, (eMailRewardType.Cost, (int)eCostType.Gold, 60), days: 3), Letter(2, eMailType.Event, (eMailRewardType.Cost, (int)eCostType.Gold, 60), days: 2),
            Letter(3, eMailType.Event, (eMailRewardType.Item, Broth, 3), days: 1), Letter(4, eMailType.FromOtherPlayer, (eMailRewardType.Cost, (int)eCostType.Gold, 1), days: 1));
        var page = Open();
        page.Owner.GetComponentsInChildren<Toggle>()[1].IsOn = true;
        Frames(2);
        Press(page, "BtnAll");
        Frames(2);
        Assert.Equal([3, 2], Counter.Taken.Select(static uid => (int)uid.Value));
        Assert.Contains("too much Gold", Told);
    }

    [Theory]
    [InlineData(0, 999, true)]
    [InlineData(1, 998, true)]
    [InlineData(1, 999, false)]
    public void A_full_bag_still_tops_up_its_stacks(int letters, int held, bool fits)
    {
        // Equipment takes all places but one and the broth holds the last, so another broth fits
        // only into the stack that is there.
        Player.inventory = [.. Enumerable.Range(1, Player.character.MaxInventoryCount - 1).Select(static number => new t_equip_item { item_uid = (ulong)number, item_id = 1010101 })];
        Player.consume_inventory = [new t_consume_item { item_uid = 999, item_id = Broth, count = held }];
        var room = new MailRoom(Player);
        for (var i = 0; i < letters; i++) Assert.Equal(fits, room.Take(Letter(1, eMailType.Event, (eMailRewardType.Item, Broth, 1), 1)));
        // The same room is asked again. It has counted the first broth, 998 + 1 = 999, and must
        // refuse the next.
        if (letters > 0 && fits) Assert.False(room.Take(Letter(2, eMailType.Event, (eMailRewardType.Item, Broth, 1), 1)));
    }

    [Fact]
    public void What_players_write_is_shown_as_they_wrote_it_and_taken_after_a_question()
    {
        // The words hold a format placeholder and a colour tag; both must reach the text unchanged
        // instead of being filled in or stripped.
        const string Words = "{0} <color=red>tea</color>?";
        var letter = Letter(1, eMailType.FromOtherPlayer, (eMailRewardType.Cost, (int)eCostType.Gold, 5), days: 1);
        (letter.sender_character_name, letter.message) = ("Wick", Words);
        Receive(letter);
        var page = Open();
        Assert.Superset(new HashSet<string> { "A letter from Wick", Words }, Texts(page));
        Press(page, "BtnRead");
        Frames(2);
        Press(page.Transform.Find("Reading")!, "BtnTake");
        Frames(2);
        Assert.Contains("Take what this letter holds?", Told);
        // Pressing the button only raises the question; nothing is asked of the server before it
        // is answered.
        Assert.Empty(Counter.Taken);
        // Going back must not leave the page itself, only what lies over it.
        page.OnBackButton();
        Assert.Same(page, Global.UIManager.GetCurScene());
    }

    [Fact]
    public void A_letter_longer_than_its_window_is_scrolled_and_always_begins_with_its_first_line()
    {
        var letter = Letter(1, eMailType.FromOtherPlayer, (eMailRewardType.Cost, (int)eCostType.Gold, 5), days: 1);
        letter.message = string.Join('\n', Enumerable.Range(1, 50));
        Receive(letter);
        var page = Open();
        Press(page, "BtnRead");
        Frames(2);
        var words = page.Transform.Find("Reading/Box/Content/Text/Words")!.GetComponent<ScrollView>()!;
        Assert.True(words.Content.Height > words.Viewport.Height);
        // Zero is the end of the text and one its beginning. The letter is left scrolled to the
        // end, so opening it again must reset the position.
        words.VerticalPosition = 0;
        page.OnBackButton();
        Press(page, "BtnRead");
        Assert.Equal(1, words.VerticalPosition);
    }

    /// <summary>
    /// A blank message counts as missing, like an empty name, and both bring the same text. Postage
    /// is paid at exactly 100 gold and refused at 99.
    /// </summary>
    [Theory]
    [InlineData("", "Tea?", 1000, "somebody to read it")]
    [InlineData("Wick", " ", 1000, "somebody to read it")]
    [InlineData("Wick", "Tea?", 99, "postage")]
    [InlineData("Wick", "Tea?", 100, "has been sent")]
    public void A_letter_needs_a_reader_words_and_postage(string to, string words, int gold, string told)
    {
        Have(eCostType.Gold, gold);
        var page = Open();
        page.Owner.GetComponentsInChildren<Toggle>()[2].IsOn = true;
        Frames(2);
        // The first field takes the reader's name, the second the words.
        var fields = page.Owner.GetComponentsInChildren<InputField>();
        (fields[0].Text, fields[1].Text) = (to, words);
        Press(page, "BtnSend");
        Frames(3);
        Assert.Contains(told, Told);
        // A refused letter must not reach the server at all.
        Assert.Equal(told == "has been sent" ? 1 : 0, Counter.Sent.Count);
    }

    [Fact]
    public void Who_has_bought_gold_sees_that_he_can_pay_the_postage()
    {
        Have(eCostType.Gold, 0);
        var page = Open();
        page.Owner.GetComponentsInChildren<Toggle>()[2].IsOn = true;
        var postage = page.Transform.Find("Body/Content/Sending/Form/Postage/Price")!.GetComponent<TextGraphic>()!;
        // The colour is noted while there is no gold, so it is the one for a price that cannot be
        // paid.
        var tooMuch = postage.Color;
        page.ForceHide();
        // The gold changes while the page is hidden, so the page has to judge the price anew when
        // it is restored.
        Have(eCostType.Gold, 1000);
        page.RestoreFromForceHidden();
        Assert.NotEqual(tooMuch, postage.Color);
    }

    private UIMailPage Open()
    {
        var page = Global.UIManager.OpenUIScene<UIMailPage>()!;
        Frames(2);
        return page;
    }

    private static void Receive(params t_mail[] letters)
    {
        var mails = MailTables.Create();
        mails.mail_list.AddRange(letters);
        Global.DataManager.SetMailTables(mails);
    }

    /// <summary>
    /// A letter has five places for gifts; the first is filled and the rest hold zero. The days
    /// count from the device's present time, so a letter is not expired on arrival.
    /// </summary>
    private static t_mail Letter(ulong uid, eMailType type, (eMailRewardType Type, int Id, int Count) thing, int days) => new()
    {
        mail_uid = uid,
        mail_type = type,
        expire_date = NetworkDevice.Now.AddDays(days),
        eflag = ZozivuVIR.eDirtyFlag.INSERT,
        reward_type = [thing.Type, 0, 0, 0, 0],
        reward_type_id = [thing.Id, 0, 0, 0, 0],
        count = [thing.Count, 0, 0, 0, 0],
    };

    /// <summary>
    /// As a set, the texts lose their order and their repetitions.
    /// </summary>
    private static HashSet<string> Texts(Component below) => [.. below.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text)];
}
