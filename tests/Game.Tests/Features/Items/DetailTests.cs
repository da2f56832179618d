/*
 * Checks the item detail widget with its panels Left, Right and Worn, and the deeds reached from
 * it, such as wearing, selling and changing options. The constructor sets up a level 20 Nimsa who
 * wears OldSword, the piece that others are compared with. Most tests open the widget, put pieces
 * into panels through Show and read texts and visibility by path. Show also records in a shared
 * list whose closing callback was called, which tells how panels push each other out.
 */
using DB;
using DB.game;
using Engine.UI;
using Game.Tests.Ui;
using Protocol.Tests.Tables;
using TBL.ItemGemSocket;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using static Game.UIItemDetailWidget;

namespace Game.Tests.Features.Items;

public sealed class DetailTests : UiHost
{
    private const int OldSword = 1, Sword = 2, BattleAxe = 3, Ring = 4, Ruby = 5, Stone = 6, BoundStone = 7;
    /// <summary>
    /// Relative to a panel, so the name of the panel goes in front.
    /// </summary>
    private const string Content = "Area/Viewport/Content/";

    /// <summary>
    /// Item ids in the order in which their panels reported being closed.
    /// </summary>
    private readonly List<int> _closed = [];

    private static PCTables Player => RecordHost.Player;

    public DetailTests()
    {
        Rows.Set<Item>([.. new[] { OldSword, Sword, BattleAxe, Ring }.Select(id => $"ID={id} Grade=1 ItemGroupType=Equipment IsSell=true"),
            $"ID={Ruby} ItemGroupType=Consume", $"ID={Stone} ItemGroupType=Consume", $"ID={BoundStone} ItemGroupType=Consume"]);
        Rows.Set<EquipItem>(
            $"ID={OldSword} EquipSlot=Weapon AttackPower=10 HP=30", $"ID={Sword} EquipSlot=Weapon AttackPower=25", $"ID={BattleAxe} EquipSlot=Weapon EquipClassType=Kesso AttackPower=90",
            $"ID={Ring} EquipSlot=Ring AttackPower=5 SetID=1");
        // Health counts a tenth as much as attack. OldSword is thus worth 10 + 30 × 0.1 = 13 and
        // Sword 25, which makes Sword better although its wearer loses health.
        Rows.Set<TBL.EnumStat.Info>("Type=AttackPower UiType=1 BattlePowerCoefficientRatio=1", "Type=Max_Hp UiType=1 BattlePowerCoefficientRatio=0.1");
        (Player.character.class_type, Player.character.level) = (eCharacterClassType.Nimsa, 20);
        Player.equipment = [Piece(OldSword)];
    }

    [Fact]
    public void A_find_says_what_would_change()
    {
        var widget = Open();
        Show(widget, Piece(Sword), false, ItemAnchor.Right);
        // Attack rises from 10 to 25. Health is listed under Lost, because Sword has none to set
        // against the 30 of OldSword.
        Assert.Equal(("+15", true, false), Change("Stats"));
        Assert.Equal(("-30", false, true), Change("Lost"));
        Assert.True(IsShown(widget, "Right/" + Content + "Verdict/Better"));

        // The worn one beside it is compared with nothing, nor is what the player cannot wear praised.
        Show(widget, Player.equipment[0], true, ItemAnchor.Right);
        Assert.False(IsShown(widget, "Worn/" + Content + "Verdict") || IsShown(widget, "Worn/" + Content + "Lost"));
        // The axe has 90 attack but belongs to Kesso, so no verdict may appear for a Nimsa.
        Show(widget, Piece(BattleAxe), false, ItemAnchor.Right);
        Assert.False(IsShown(widget, "Right/" + Content + "Verdict"));

        (string, bool, bool) Change(string group)
        {
            var line = "Right/" + Content + group + "/Line/Change";
            return (TextOf(widget, line), IsShown(widget, line + "/Better"), IsShown(widget, line + "/Worse"));
        }
    }

    [Fact]
    public void Panels_make_room_for_each_other_and_the_last_takes_the_widget_along()
    {
        var widget = Open();
        Show(widget, Piece(Sword), false, ItemAnchor.Right);
        Show(widget, Player.equipment[0], true, ItemAnchor.Right);
        // The worn piece gets a panel of its own beside the one under view.
        Assert.Equal("Worn Right", Panels(widget));
        // When the piece in the right panel is itself shown as worn, the comparison goes. Neither
        // this nor showing Sword again may call a closing callback.
        Show(widget, Piece(Sword), true, ItemAnchor.Right);
        Assert.Equal("Right", Panels(widget));
        Assert.Empty(_closed);

        Show(widget, Player.equipment[0], true, ItemAnchor.Right);
        // A piece on the left pushes out both other panels. Sword is reported as closed here, and
        // Ring only when the back button closes the last panel.
        Show(widget, Piece(Ring), false, ItemAnchor.Left);
        Assert.Equal("Left", Panels(widget));
        widget.OnEventBackButton();
        Assert.Null(Manager.GetUI<UIItemDetailWidget>());
        // Whoever opened the worn one for comparison is not told.
        Assert.Equal([Sword, Ring], _closed);
    }

    [Fact]
    public void Who_is_too_young_to_wear_a_piece_is_told_so_at_a_press()
    {
        // One level above the character's 20. The row replaces the weapon rows from the
        // constructor.
        Rows.Set<EquipItem>($"ID={Sword} EquipSlot=Weapon RequireLv=21");
        Rows.Set<TBL.MessagePopupTable.MessagePopup>("PopUpID=5110060 PopUpType=Type_4 ButtonGroupType=Confirm");
        Player.inventory = [Piece(Sword)];
        var widget = Open();
        Show(widget, Player.inventory[0], false, ItemAnchor.Right);
        // The main deed for a carried piece is to wear it. The refusal appears as a message, and
        // the details are closed.
        widget.Transform.Find("Right")!.Owner.GetComponent<ItemDetailPopup>()!.DoMainDeed();
        Assert.True(Manager.HasMsgPopup);
        Assert.Null(Manager.GetUI<UIItemDetailWidget>());
    }

    [Fact]
    public void A_locked_piece_is_for_sale_once_it_is_unlocked()
    {
        Rows.Set<TBL.MessagePopupTable.MessagePopup>("PopUpID=7002000 PopUpType=Type_4 ButtonGroupType=Confirm");
        var piece = Piece(Sword);
        piece.is_lock = true;
        var widget = Open();
        Show(widget, piece, false, ItemAnchor.Right);
        Click(widget, "Right/Foot/Btn3");
        Assert.True(Manager.HasMsgPopup);
        // The lock is taken off the piece itself without showing it again, so the button has to
        // read the state at each press.
        piece.is_lock = false;
        Click(widget, "Right/Foot/Btn3");
        Assert.NotNull(Manager.GetUI<UIItemSellPopup>());
    }

    [Fact]
    public void Selling_a_stack_counts_in_large_numbers()
    {
        // The word consists of its placeholder alone, so the price appears without other text
        // around it.
        Rows.Set<TBL.Message_UI.Word>("ID=200088 Text={0}");
        UIExtension.TextExtension.InitMessageTables();
        Rows.Set<Item>($"ID={Ruby} ItemGroupType=Consume Stack=9999 IsSell=true SellCostGold=2000000");
        var widget = Open();
        // 5000 pieces at 2,000,000 each make 10,000,000,000, more than a 32-bit integer can hold.
        widget.OpenSellConsumeItem(new t_consume_item { item_id = Ruby, item_uid = 9, count = 5000 });
        Frames(1);
        Click(widget, "HowMany/Box/Content/Count/BtnMax");
        Assert.Equal("10,000,000,000", TextOf(widget, "HowMany/Box/Content/Price"));
        widget.OnEventBackButton();
        Assert.Null(Manager.GetUI<UIItemDetailWidget>());
    }

    [Theory]
    [InlineData(0, 3, true)]
    [InlineData(1, 3, false)]
    [InlineData(1, 4, true)]
    [InlineData(3, 99, false)]
    public void Changing_options_needs_stones_and_a_free_line(int locked, int held, bool isPossible)
    {
        Rows.Set<OpenStoneInfo>("Grade=1 DefaultNeedRequireContentsUseLinkID=1 DefaultNeedCount=3 One_LockAddNeedCount=1 Two_LockAddCount=3");
        Rows.Set<ContentsUseLink>($"ID=1 TradeableItemID={Stone} NonTradeableItemID={BoundStone}");
        // Stones of both kinds count together.
        Player.consume_inventory = [new t_consume_item { item_id = Stone, count = held - 1 }, new t_consume_item { item_id = BoundStone, count = 1 }];
        Assert.Equal(isPossible, ItemOpenOptionUtility.CheckChangeOption(Piece(Sword), ContentsUseLink.Map_[1], locked));
    }

    [Fact]
    public void Only_sockets_that_are_there_are_listed()
    {
        Rows.Set<GemInfo>($"ID={Ruby} ColorType=Red StatType=AttackPower StatValue=7");
        // The first socket is of type None and does not exist, though it has an array entry. The
        // second keeps its place as Socket2 and does not move up.
        var piece = Piece(Sword);
        (piece.gem_socket_type, piece.gem_socket_item_id) = ([eItemGemColorType.None, eItemGemColorType.Red], [0, Ruby]);
        var widget = Open();
        Show(widget, piece, false, ItemAnchor.Left);
        var sockets = "Left/" + Content + "Sockets/";
        // The divider between sockets is hidden too, since only one is listed.
        Assert.Equal((false, true, false), (IsShown(widget, sockets + "Socket1"), IsShown(widget, sockets + "Socket2"), IsShown(widget, sockets + "Between")));
        Assert.Equal("7", TextOf(widget, sockets + "Socket2/Option1/Value"));
        // The gem has a single stat, so its second option line stays hidden.
        Assert.False(IsShown(widget, sockets + "Socket2/Option2"));
    }

    private static UIItemDetailWidget Open() => Manager.OpenUI<UIItemDetailWidget>(false)!;

    /// <summary>
    /// The slot is taken from the piece. The callback notes the id when the panel reports its
    /// closing.
    /// </summary>
    private void Show(UIItemDetailWidget widget, t_equip_item piece, bool isWorn, ItemAnchor side) =>
        widget.OpenDetailInfo(piece, isWorn, piece.GetEquipSlot(), true, () => _closed.Add(piece.item_id), side, true);

    /// <summary>
    /// Names of the active direct children in their order in the widget, so the expected string
    /// depends on that order and not on which was opened first.
    /// </summary>
    private static string Panels(UIItemDetailWidget widget) =>
        string.Join(" ", widget.Transform.Children.Where(child => child.Owner.ActiveSelf).Select(child => child.Name));

    private static bool IsShown(Component widget, string path) => widget.Transform.Find(path)!.Owner.Active;

    /// <summary>
    /// Two sockets and three option lines, all at their default values until a test fills them.
    /// </summary>
    private static t_equip_item Piece(int id) => new()
    {
        item_id = id,
        item_uid = (ulong)id,
        gem_socket_type = new eItemGemColorType[2],
        gem_socket_item_id = new int[2],
        option_open_value_id = new int[3],
    };
}
