/*
 * Opens the screens of the forge with sample data, so that each can be viewed without playing up
 * to it. Most exhibits call Open, which runs Start, opens a workshop and ticks the host until its
 * cells are there, and then put a piece on the bench or open a popup over it. Start loads the
 * tables, fills the bag and prepares two pieces in the shared player record. Piece reads from that
 * record, so it can be used only after Start.
 */
using DB;
using DB.game;
using Engine;
using Gallery.Widgets;
using Game;
using TBL.ItemTable;

namespace Gallery.Forge;

/// <summary>The workshops of the forge, each with something on its bench.</summary>
internal static class Workshops
{
    /// <summary>
    /// Item ids looked up in the inventory. SampleBag.Fill has to put both there, because Start
    /// changes the two pieces on each run, whichever exhibit is shown.
    /// </summary>
    private const int Sword = 1010102, Crab = 1010103;

    [Exhibit("enchant", "The anvil with a sword on it")]
    internal static class Enchant
    {
        public static void Build(Stage stage) => Open<UIItemEnchantScene>(stage).SetMainItemSlot(Piece(Sword));
    }

    [Exhibit("enchant-result", "What a blow has made of a sword")]
    internal static class EnchantResult
    {
        public static void Build(Stage stage)
        {
            Open<UIItemEnchantScene>(stage);
            // The outcome is handed to the widget as arguments. This method does not enchant the
            // sword, whose level remains the 4 that Start gave it.
            Global.UIManager.OpenUI<UIItemEnchantResultWidget>(false)!.Init(Piece(Sword).item_uid, eItemEnchantResultType.SuccessUp, 1);
        }
    }

    [Exhibit("enchant-failed", "What a blow has taken from a sword")]
    internal static class EnchantFailed
    {
        public static void Build(Stage stage)
        {
            Open<UIItemEnchantScene>(stage);
            Global.UIManager.OpenUI<UIItemEnchantResultWidget>(false)!.Init(Piece(Sword).item_uid, eItemEnchantResultType.FailDown, -1);
        }
    }

    [Exhibit("make", "A recipe and what it takes")]
    internal static class Make
    {
        /// <summary>
        /// The scene opens without a recipe chosen by this code, so the first slot is pressed as a
        /// player would press it.
        /// </summary>
        public static void Build(Stage stage) => ChooseFirst<ItemMakeSlot>(Open<UIItemMakingScene>(stage).Owner);
    }

    [Exhibit("made", "What has just been made")]
    internal static class Made
    {
        public static void Build(Stage stage)
        {
            Open<UIItemMakingScene>(stage);
            Global.UIManager.OpenUI<UIItemMakeReusltScene>(false)!.SetData(Piece(Sword), 1);
        }
    }

    [Exhibit("open-options", "Opening the options of a sword")]
    internal static class Options
    {
        public static void Build(Stage stage) => Open<UIItemOptionOpenScene>(stage).SetMainItemSlot(Piece(Sword));
    }

    [Exhibit("change-options", "Rolling options anew")]
    internal static class ChangeOptions
    {
        public static void Build(Stage stage)
        {
            Open<UIItemOptionOpenScene>(stage).SetMainItemSlot(Piece(Crab));
            Global.UIManager.OpenUI<UIItemChangeOptionPopup>(false)!.SetData(Piece(Crab), [1], 0);
        }
    }

    [Exhibit("choose-options", "Old or new options")]
    internal static class ChooseOptions
    {
        public static void Build(Stage stage)
        {
            Open<UIItemOptionOpenScene>(stage);
            // The pending change is recorded for the same piece that the popup is given, and
            // before the popup is set up, so that it can be found by the item's uid.
            RecordHost.Player.equipmentOptionChangeInfoList.Add(new t_equip_item_option_open_change_info { item_uid = Piece(Crab).item_uid, option_open_value_id = [4, -1, 1] });
            Global.UIManager.OpenUI<UIItemChoiceOptionPopup>(false)!.Init(Piece(Crab), ContentsUseLink.Map_[2], [1]);
        }
    }

    [Exhibit("gems", "A sword with its sockets")]
    internal static class Gems
    {
        public static void Build(Stage stage) => Open<UIItemGemEquipment>(stage).SelectEquipmentItem(Piece(Sword));
    }

    [Exhibit("combine-gems", "Making finer gems")]
    internal static class Compose
    {
        public static void Build(Stage stage) => Open<UIItemGemCompose>(stage);
    }

    [Exhibit("sockets", "Giving sockets other colours")]
    internal static class Sockets
    {
        public static void Build(Stage stage) => Open<UIItemGemSocketChange>(stage).SelectEquipmentItem(Piece(Sword));
    }

    [Exhibit("take-apart", "Equipment that becomes material")]
    internal static class Extract
    {
        public static void Build(Stage stage)
        {
            var workshop = Open<UIItemExtract>(stage);
            // Invokes the click handlers of the button directly, which takes the same path as a
            // press. The path has to match the layout of the workshop.
            workshop.Transform.Find("Parts/Bench/Choose/BtnAuto")!.Owner.GetComponent<Engine.UI.Button>()!.OnClick.Invoke();
        }
    }

    [Exhibit("barter", "Some things for others")]
    internal static class Barter
    {
        public static void Build(Stage stage)
        {
            // This scene is opened by the UI manager and not as content of the forge page, so Open
            // does not fit and Start is called directly. The waiting is left to ChooseFirst.
            Start(stage);
            var barter = Global.UIManager.OpenUIScene<UIItemConvertScene>()!;
            barter.SetDivisionDataSheet("ConvertInfo");
            ChooseFirst<ItemConvertListSlot>(barter.Owner);
        }
    }

    /// <summary>
    /// Returns the first piece with this item id, as the inventory holds it. Start relies on this:
    /// what it changes on the piece is seen by the exhibits that look it up later. An id that is
    /// not in the bag gives null, and the caller fails on it.
    /// </summary>
    private static t_equip_item Piece(int id) => RecordHost.Player.inventory.Find(piece => piece.item_id == id)!;

    /// <summary>
    /// Start must come before the page opens, since the workshop draws on the tables and the player
    /// it prepares. The workshop is returned after ten ticks, so callers can use its cells at once.
    /// </summary>
    private static T Open<T>(Stage stage) where T : ForgeContentWidget
    {
        Start(stage);
        var workshop = UIForgePage.OpenContent<T>()!;
        // The cells come one by one.
        for (var frame = 0; frame < 10; frame++) Host.Current.Tick();
        return workshop;
    }

    private static void ChooseFirst<T>(SceneObject list) where T : Component
    {
        // The slots need some frames to appear. If none has come after five ticks, taking the
        // first one below throws.
        for (var frame = 0; frame < 5; frame++) Host.Current.Tick();
        list.GetComponentsInChildren<T>()[0].Owner.GetComponent<Engine.UI.Button>()!.OnClick.Invoke();
    }

    private static void Start(Stage stage)
    {
        // Comes first, then the tables, then the bag and the player's state, so that later steps
        // find what earlier ones have set up.
        Client.Start(stage);
        Client.Read<TBL.ContentsTable.Loader>();
        Client.Read<TBL.ItemMake.Loader>();
        Client.Read<TBL.ItemExtract.Loader>();
        Client.Read<TBL.ItemConvert.Loader>();
        Client.Read<TBL.PlayerTable.Loader>();
        Client.Read<TBL.ConstTable.Loader>();
        Client.Read<TBL.VIP.Loader>();
        Client.Read<TBL.WorldMap.Loader>();
        Client.Read<TBL.RewardReferenceTable.Loader>();
        Global.IsInGame = true;
        Preferences.SetInt(TutorialInfoManager.PreferencesKey, 0);
        // The bag must be filled before the loop below, which looks up both pieces in it.
        SampleBag.Fill(100);
        var player = RecordHost.Player;
        player.character.level = 22;
        foreach (var (id, options) in ((int, int[])[])[(Sword, [1, 0, 0]), (Crab, [1, 2, 3])])
        {
            // Both pieces get the same level, lock state and sockets and differ in their options
            // alone. The first socket holds a gem, while the second is given just a colour; other
            // sockets are left as the bag made them.
            var piece = Piece(id);
            (piece.enchant_level, piece.is_lock, piece.enchant_count, piece.option_open_value_id) = (4, false, 6, options);
            (piece.gem_socket_type[0], piece.gem_socket_item_id[0], piece.gem_socket_type[1]) = (eItemGemColorType.Red, 360002, eItemGemColorType.Blue);
        }
    }
}
