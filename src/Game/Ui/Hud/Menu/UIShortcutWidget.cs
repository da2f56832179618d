/*
 * Fills a row of buttons from the entries of the current game mode and opens what they name.
 * OnStarted wires the clicks and picks the mode; SetGameMode then passes each button through
 * Offer, which hides it or gives it an icon, a name and a key. Clicks and keys both end in OnTap,
 * and Use decides there how the entry opens. An entry, its button, dot, texts and icon share one
 * index, so their lists must keep the same order.
 */
using System.Numerics;
using Engine.Tweens;
using Engine.UI;
using TBL.ContentsTable;
using TBL.GameModeTable;
using UIExtension;

namespace Game;

/// <summary>
/// The ways to the character, the bag and other screens at the lower edge. The game mode names them; what has no screen yet is left out.
/// </summary>
public partial class UIShortcutWidget : UIHUD
{
    private const string Character = nameof(UIInventoryCharPage), Bag = "UIInventoryPage", Guide = "UIGuideNotificationWidget", Events = "UIEventRewardScene",
        Shop = "UIShopScene", Skills = "UISkillPage", Survey = "UISurveyLink", Exit = "Exit";

    private const float MenuSeconds = 0.25f;
    private const int LeaveText = 908000401, GuideText = 908000402;

    /// <summary>The numbered mode of worlds without one of their own.</summary>
    private const int AnyWorld = 99;

    /// <summary>
    /// Exit and Survey have no key. CloseByKey also looks up the class name of the current screen
    /// here.
    /// </summary>
    private static readonly Dictionary<string, Key> s_keys = new()
    {
        [Character] = Key.C,
        [Bag] = Key.B,
        [Skills] = Key.K,
        [Shop] = Key.P,
        [Events] = Key.U,
        [Guide] = Key.N,
    };

    [Authored] private SceneObject _objMenuGroup = null!;
    /// <summary>
    /// Its length limits how many entries can show; the lists of dots and texts may be shorter, as
    /// they are read with ElementAtOrDefault.
    /// </summary>
    [Authored] private Button[] _btnShortcut = [];
    [Authored] private SceneObject[] _objNotifyDot = [];

    /// <summary>What a button opens, and by which key, for each button.</summary>
    [Authored] private TextGraphic[] _txtName = [];
    [Authored] private TextGraphic[] _txtKey = [];
    [Authored] private Button _btnMainMenu = null!;
    [Authored] private Key _menuKey;
    [Authored] private SceneObject _objMainMenuIndicate = null!;
    [Authored] private HorizontalLayout _buttonLayoutgroup = null!;

    /// <summary>The distance of the buttons while some are hidden, and while all are there.</summary>
    [Authored] private float _defaultLayoutSpacing = 24.4f;
    [Authored] private float _maxLayoutSpacing = 13;

    /// <summary>The bag's picture while there is room, and when 5 and 2 of 100 places are left.</summary>
    [Authored] private Color normalInventoryImageColor = Color.White;
    [Authored] private Color under5PercentInventoryImageColor = Color.White;
    [Authored] private Color under2PercentInventoryImageColor = Color.White;

    private GameMode? _tbl;

    private static UIManager Screens => Global.UIManager;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>
    /// Empty until a mode is set, so nothing is found or offered before.
    /// </summary>
    private string[] Entries => _tbl?.ShortCutButton ?? [];

    /// <summary>Shows the buttons of a game mode.</summary>
    public void SetGameMode(GameMode? tblGameMode)
    {
        _tbl = tblGameMode;
        // Buttons beyond the entries get an empty one and vanish: with 6 buttons and 4 entries,
        // those at 4 and 5 are hidden.
        for (var i = 0; i < _btnShortcut.Length; i++) Offer(i, Entries.ElementAtOrDefault(i) ?? "");
        _btnMainMenu.Show(_tbl is { IsMainMenu: true });
        // Offer puts the dots out and resets the tint, so both are drawn again only after it.
        CheckIndicate();
        _SetInventoryImageColor();
        _UpdateNotify();
        _SetButtonLayout();
    }

    public void OnTap(int idx)
    {
        if (Entries.ElementAtOrDefault(idx) is not { Length: > 0 } entry) return;
        Screens.CloseTooltips();
        Use(entry);
        // Keys are heard while the menu is in front, so it may still be open here.
        Screens.CloseUI<UIQuickMenuPage>(false);
    }

    public void OnTapMainMenu()
    {
        if (Screens.GetOrOpenWidget<UIQuickMenuPage>() is not { } menu) return;
        Screens.CloseUI<UIInventoryEquipPage>(false);
        OnChangeVisibleQuickMenu(true);
        // Without this the buttons would stay shrunk once the menu has closed.
        menu.OnCloseCallback = () => OnChangeVisibleQuickMenu(false);
    }

    /// <summary>Locks a button for a while, such as the way out while a result is shown.</summary>
    public void SetButtonInteractable(string shortcutName, bool interactable)
    {
        if (FindButton(shortcutName) is { } button) button.Interactable = interactable;
    }

    /// <summary>The buttons give way to the menu that they lead to.</summary>
    public void OnChangeVisibleQuickMenu(bool visible)
    {
        // The menu holds a callback to this method, which can come after the widget was destroyed.
        if (this == null) return;
        Screens.FindChildHUD<AtpControlWidget>(eHUDName.Controller)?.OnChangeVisibleQuickMenu(visible);
        Screens.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)?.OnChangeVisibleQuickMenu(visible);
        // Shrunk, not switched off: IsOffered goes by Owner.Active, so the keys still work while
        // the menu is open.
        TweenScale.Begin(_objMenuGroup, MenuSeconds, visible ? Vector3.Zero : Vector3.One).Ease = Ease.InCubic;
        CheckIndicate();
    }

    public override void OnUpdate(float deltaTime)
    {
        // News and closing come before the check for keys, as they also matter while another
        // screen is in front.
        FollowNews();
        CloseByKey();
        if (!HearsKeys()) return;
        if (_btnMainMenu.Owner.Active && Input.WentDown(_menuKey)) ToggleMenu();
        for (var i = 0; i < _btnShortcut.Length; i++)
            if (IsOffered(i) && _btnShortcut[i].Interactable && s_keys.TryGetValue(Entries[i], out var key) && Input.WentDown(key)) OnTap(i);
    }

    /// <summary>Lessons hide the buttons, but their keys still open what a lesson asks for.</summary>
    public void HearKeyOf(string screen)
    {
        // While the widget is active, OnUpdate hears the keys itself.
        if (Owner.Active || Input.Writing || Screens.IsNetworkCommunicationProgress()) return;
        // The hidden buttons cannot tell what is on offer, so LeadsSomewhere is asked instead. A
        // lesson names the screen, not the entry: UIInventoryEquipPage finds the bag and its key
        // B.
        for (var i = 0; i < Entries.Length; i++)
            if (ScreenOf(Entries[i]) == screen && s_keys.TryGetValue(Entries[i], out var key) && Input.WentDown(key) && LeadsSomewhere(Entries[i]))
            {
                OnTap(i);
                return;
            }
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        for (var i = 0; i < _btnShortcut.Length; i++)
        {
            // The loop has a single i for all handlers; without a copy each click would pass the
            // index after the last button.
            var idx = i;
            _btnShortcut[i].OnClick.Set(() => OnTap(idx));
        }
        _btnMainMenu.OnClick.Set(OnTapMainMenu);
        // If no row has this type of world, the mode is null and every button is hidden.
        SetGameMode(Ingame.IngameID == AnyWorld ? Array.Find(GameMode.Array_, static row => row.WorldType == Ingame.WorldType) : Ingame.TblGameMode);
    }

    /// <summary>Not while something else is in front than the menu, which goes by the same key.</summary>
    private static bool HearsKeys() =>
        Screens.IsWorldInFront || !Input.Writing && Screens.GetUI<UIQuickMenuPage>() is { } menu && Screens.IsInFront(menu);

    /// <summary>The key that opens a page closes it, too.</summary>
    private static void CloseByKey()
    {
        if (Screens.GetCurScene() is not { } page || !s_keys.TryGetValue(page.GetType().Name, out var key) || !Input.WentDown(key)
            || Input.Writing || Screens.IsAsking || Screens.IsNetworkCommunicationProgress()) return;
        Screens.CloseTooltips();
        // With a window open, the key closes only the tooltips.
        if (!Screens.IsWindowOpen) Screens.OnBackButton();
    }

    private void ToggleMenu()
    {
        if (Screens.GetUI<UIQuickMenuPage>() is { } menu) menu.OnClickQuickMenu();
        else OnTapMainMenu();
    }

    private bool IsOffered(int idx) => idx < Entries.Length && _btnShortcut[idx].Owner.Active;

    /// <summary>
    /// Null if the mode does not name the entry or has no button at its place; a hidden button is
    /// still returned.
    /// </summary>
    private Button? FindButton(string entry) => Array.IndexOf(Entries, entry) is >= 0 and var idx ? _btnShortcut.ElementAtOrDefault(idx) : null;

    /// <summary>
    /// Sets up one button. It leaves the dot out and the icon in its normal colour, so callers must
    /// redraw the news and, for the bag, the tint.
    /// </summary>
    private void Offer(int idx, string entry)
    {
        var isShown = LeadsSomewhere(entry);
        _btnShortcut[idx].Show(isShown);
        _objNotifyDot.ElementAtOrDefault(idx).Show(false);
        if (!isShown) return;
        if (FaceOf(_btnShortcut[idx]) is { } icon)
        {
            icon.Sprite = Screens.GetIconSpriteAtlas(Const.Atlas.Hud, _tbl?.ShortCutIcon.ElementAtOrDefault(idx) ?? "", pooling: true);
            icon.Color = normalInventoryImageColor;
        }
        var hasKey = s_keys.TryGetValue(entry, out var key);
        _txtKey.ElementAtOrDefault(idx).SetText(hasKey ? key.ToString() : "");
        _txtKey.ElementAtOrDefault(idx)?.Transform.Parent.Show(hasKey);
        _txtName.ElementAtOrDefault(idx).SetText(NameOf(entry));
    }

    /// <summary>
    /// An entry is offered only if it can open now. The survey needs an address, the events need a
    /// running event besides their screen, and the bag is judged by the page that it really opens.
    /// </summary>
    private static bool LeadsSomewhere(string entry) => entry switch
    {
        "" => false,
        Exit => true,
        Survey => Global.AppVerifying._client_info is { survey_url.Length: > 0 },
        Events => Screens.IsDrawn(Events) && Global.EventRewardManager.HasEvent(),
        Bag => Screens.IsDrawn(ScreenOf(Bag)),
        _ => Screens.IsDrawn(entry),
    };

    /// <summary>
    /// The bag is the one entry whose name differs from that of its page.
    /// </summary>
    private static string ScreenOf(string entry) => entry == Bag ? nameof(UIInventoryEquipPage) : entry;

    /// <summary>
    /// The row is sought by the entry itself, not by ScreenOf. Without a row the button has no
    /// name.
    /// </summary>
    private static string NameOf(string entry) => entry switch
    {
        Exit => TextExtension.GetText(LeaveText),
        Guide => TextExtension.GetText(GuideText),
        _ => Array.Find(Contents.Array_, row => row.UIMainClassName == entry) is { } row ? TextExtension.GetText(row.TitleName) : "",
    };

    /// <summary>
    /// The icon must be the first child of the button; otherwise it gets neither picture nor tint.
    /// </summary>
    private static Image? FaceOf(Button button) => button.Transform.Children is [var first, ..] ? first.GetComponent<Image>() : null;

    /// <summary>
    /// Counts active buttons, so it must run after Offer. By default a full row stands closer, at
    /// 13 instead of 24.4.
    /// </summary>
    private void _SetButtonLayout() =>
        _buttonLayoutgroup.Spacing = Array.TrueForAll(_btnShortcut, static button => button.Owner.Active) ? _maxLayoutSpacing : _defaultLayoutSpacing;

    private void Use(string entry)
    {
        switch (entry)
        {
            case Exit:
                SetReturnTownPopup();
                break;
            case Survey:
                WebPage.Show(Global.AppVerifying._client_info?.survey_url ?? "");
                break;
            case Guide:
                Screens.CloseUI<UIInventoryEquipPage>(false);
                Toggle(Guide);
                break;
            case Bag:
                Toggle(ScreenOf(Bag));
                break;
            case Character:
                // Toggle returns null when it closed the page or brought it to the front, so only
                // a newly opened one is filled.
                if (Toggle(Character) is not UIInventoryCharPage page) break;
                page.SetCharacterData(null);
                Screens.CloseUI<UIItemDetailWidget>(false);
                break;
            default:
                // Other entries are whole screens, so both side panels close first.
                Screens.CloseUI<UIInventoryCharPage>(false);
                Screens.CloseUI<UIInventoryEquipPage>(false);
                Screens.OpenUIScene(entry, false, null);
                break;
        }
    }

    /// <summary>Closes a panel, or opens it. One that the chat has covered comes back to the front.</summary>
    /// <returns>The opened one.</returns>
    private static UIWidget? Toggle(string name)
    {
        Host.Current.Pointer.SettleClick();
        if (Screens.GetUI(name) is not { } open) return Screens.OpenUI(name, false);
        // A covered panel is only brought forward; it takes another press to close it.
        if (Screens.IsCoveredAtLeft(open)) Screens.BringToFront(open);
        else Screens.CloseUI(open, false);
        return null;
    }
}
