/*
 * Holds the list of shared widgets, each with a name, a description and an action that opens it on
 * a given UIManager. Short samples are lambdas in the list, and longer ones are methods below it
 * or in SampleBag and SampleItems. No sample calls Client.Start or Client.Read, so the caller must
 * have a client running and the message, item and guardian tables loaded. Samples that fill a
 * widget expect it to open and throw if it does not.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using Game;
using TBL.ItemTable;
using TBL.Shop;
using UIExtension;

namespace Gallery.Widgets;

/// <summary>Every shared widget in use. The gallery shows each, the tests walk through them and the measurements open them.</summary>
public static class Samples
{
    private const int QuitQuestion = 9000020, RoomIsFull = 2000450, TideComes = 4400080;
    private const int Sword = 1010102, Wick = 303;

    /// <summary>
    /// Used both as rewards and as rows of the list popup. The list popup looks each id up in
    /// Item.Map_, so a new id needs a row in the item table.
    /// </summary>
    private static readonly int[] s_items = [Sword, 1010201, 1000901, 320001, 340004, 304000040, 360002, 350008];

    /// <summary>
    /// Building the list opens nothing; a widget appears only when an entry's Open is called. The
    /// names are all different, and a new entry should keep them so. The bag and detail samples
    /// write to the shared RecordHost.Player: the bag filled by one is still there when a detail
    /// sample follows, unless the caller resets the player in between.
    /// </summary>
    public static readonly Sample[] All =
    [
        new("question", "A question in a box, asked by the id of its row", ui => ui.OpenMsgPopup(QuitQuestion)),
        new("long-message", "A box with a title grows with its text", LongMessage),
        new("price", "A question with a price that the character cannot pay", Price),
        new("start-message", "What the program says before its tables are there",
            ui => ui.OpenUI<UIMsgPopupSystem>(false)!.Init("A newer version is there. Please update the game.", null)),
        new("notice", "A line that tells something in passing", ui => ui.OpenMsgPopup(RoomIsFull)),
        new("game-notice", "A line about the game that goes on", ui => ui.OpenMsgPopup(TideComes, null, null, 5)),
        new("error-notice", "A line that tells what went wrong",
            ui => ui.OpenUI<UIMsgPopupErrorNotice>(false)!.SetContents("The connection was lost. Please try again.")),
        new("one-reward", "One thing that the player was given",
            ui => ui.OpenMsgPopupWithItem(RoomIsFull, "You received the <color=#F9C76A>Tollkeeper's Sword</color>.", Sword, MsgPopupRewardType.Item)),
        new("rewards", "What the player was given", Rewards),
        new("guardian-reward", "A guardian that the player was given, in the light of its grade", GuardianReward),
        new("number-pad", "Typing a number", ui => ui.OpenUI<UINumberPadPopup>(false)!.SetValueInfo("How many?", 1250, 1, 99999, true, true, null)),
        new("list-popup", "A window with a list", ListPopup),
        new("board", "The notice board", ui => ui.OpenUI<UINoticePopup>(false)),
        new("web-page", "The frame around a web page", ui => ui.OpenUI<UIWebViewPopup>(false)),
        new("tip", "A tooltip",
            ui => ui.OpenBaseTooltip(new Vector3(-0.6f, 0.3f, 0), "Storm warning", "Ships stay in the harbour while the red lantern burns.")),
        new("item-tip", "What a thing is, beside the thing", ui => ui.OpenItemTooltip(new Vector3(-0.6f, 0.3f, 0), Sword)),
        new("inventory", "What a character carries", SampleBag.Open),
        new("details", "A find beside what is worn in its place", SampleItems.Find),
        new("worse-details", "A piece that is worse than what is worn", SampleItems.Worse),
        new("worn-details", "A worn piece with what can be done with it", SampleItems.Worn),
        new("set-details", "A piece of a set", SampleItems.Set),
        new("potion-details", "A consumable", SampleItems.Consumable),
        new("preview-details", "An item that nobody has yet", SampleItems.Preview),
        new("costume-details", "A costume", SampleItems.Costume),
        new("how-many-to-sell", "Selling a part of a stack", SampleItems.HowMany),
        new("skip", "The way out of a sequence, and the frame rate", Skip),
        new("request", "A screen with its bar, waiting for a server", Request),
        new("loading", "The screen that hides a world while it loads", Loading),
    ];

    private static void LongMessage(UIManager ui)
    {
        var popup = ui.OpenUI<UIMsgPopupWithTitle>(false)!;
        popup.SetTitle("Before you sail");
        popup.SetButtonGroup(EUIMsgPopupButtonGroup.CancelorYes);
        // Five copies of a 73-character sentence with single spaces between them make 369
        // characters, enough to make the box grow.
        popup.SetContents(string.Join(" ", Enumerable.Repeat("The storm has not passed yet, and the harbour master warns of high waves.", 5)));
    }

    /// <summary>
    /// Does not touch the purse, so what the character can pay depends on the records the caller
    /// has set.
    /// </summary>
    private static void Price(UIManager ui)
    {
        var popup = ui.OpenUI<UIMsgPopupWithCost>(false)!;
        popup.SetContents("Repair all equipment?");
        popup.SetIconButton(eCostType.Gold, 12500);
        popup.SetButtonGroup(EUIMsgPopupButtonGroup.NoOrYes);
    }

    private static void Rewards(UIManager ui)
    {
        var popup = ui.OpenUI<UICommonRewardPopup>(false)!;
        var reward = new ShopRewardInfo();
        // Each id is added with an amount of 1, which gives the popup eight separate entries.
        foreach (var id in s_items) reward.AddItem(id, 1);
        popup.InitRewardList(reward, 1);
    }

    private static void GuardianReward(UIManager ui)
    {
        var popup = ui.OpenUI<UICommonGuardianRewardPopup>(false)!;
        popup.SetTitle("A new companion");
        popup.InitAttendanceGuardian(Wick, 1);
        // The clip is fixed to the blue one and is not chosen from the guardian. If Wick is
        // changed to a guardian of another grade, the clip has to be changed with it. The Animator
        // must sit on the popup's own object, as GetComponent does not look at its children.
        popup.GetComponent<Animator>()!.Play(popup.Anim_Reward_Popup01_Guardian01_Blue);
    }

    private static void ListPopup(UIManager ui)
    {
        var popup = ui.OpenUI<UIListPopup>(false)!;
        // The tab is chosen before any row is added, so whatever the choice does to the list
        // cannot affect the new rows.
        popup.SelectTab(0, true);
        foreach (var id in s_items)
        {
            // AddObject returns the new row, whose parts are then filled by name: Icon, Title,
            // Note and Value.
            var (row, item) = (popup.AddObject<Rect>()!, Item.Map_[id]);
            row.IconPart("Icon", ui.GetIconSprite(item.IconName, true));
            // The item's Name is passed through GetText and not written directly.
            row.WritePart("Title", TextExtension.GetText(item.Name));
            row.WritePart("Note", $"Grade {item.Grade}");
            // The n0 format groups digits by the current culture and drops decimals: 12300 reads
            // 12,300 in English.
            row.WritePart("Value", $"{item.SellCostGold:n0}");
        }
    }

    private static void Skip(UIManager ui)
    {
        // The ingame scene is opened first, then the skip scene, and the frame rate comes last as
        // a widget.
        ui.OpenUIScene<UIIngameScene>();
        ui.OpenUIScene<UISkipScene>()!.Init(null);
        ui.OpenUI<UIFPS>(false);
    }

    private static void Request(UIManager ui)
    {
        // The pet scene must have a header, since its back button text is set without a null
        // check.
        ui.OpenUIScene<UIPetScene>()!.Header!.SetBackBtnText("Harbour office");
        ui.OnNetworkCommunicationProgress(true, true);
    }

    private static void Loading(UIManager ui)
    {
        ui.OnLoadingProgress(true, eWorldType.Town);
        // The loading widget is not returned by OnLoadingProgress, so it is searched for in the
        // scenes. If none is found, the loop does nothing.
        foreach (var screen in Engine.Scenes.FindComponents<LoadingWidget>()) screen.SetProgress(0.6f);
    }
}
