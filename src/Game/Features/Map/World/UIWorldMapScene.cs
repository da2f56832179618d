/*
 * Shows one world at a time as a picture that scrolls sideways, with tabs to change the world and
 * buttons to jump to either end. On opening, the tab of the character's world is switched on, and
 * its handler leads to SetWorld, which replaces the picture and fills the short ways. The new
 * picture is then scrolled to the character's place. All scrolling, by hand or by code, ends in
 * FollowScrolling, which decides which end buttons are visible.
 */
using Engine.UI;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>The map of a world with its chapters and towns; it opens where the character is.</summary>
public sealed partial class UIWorldMapScene : UIScene
{
    private const float AlmostAnEnd = 1e-3f;

    /// <summary>One for each world, in the order of the worlds.</summary>
    [Authored] private QXToggle?[] _worldTabList = [];

    /// <summary>Where the picture of the world is put.</summary>
    [Authored] private Rect _contentTrans = null!;
    [Authored] private ScrollView _scrollRect = null!;
    [Authored] private Button _leftSnapButton = null!;
    [Authored] private Button _rightSnapButton = null!;
    [Authored] private UIWorldMapShortCut _shortCut = null!;

    /// <summary>
    /// Starts at -1 so that the first call of SetWorld passes its check even for world 0.
    /// </summary>
    private int _selectWorldIndex = -1;
    private SceneObject? _worldMapObj;

    private enum PageType
    {
        left = 0,
        center = 1,
        right = 2,
    }

    private PageType _currentPage;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        _scrollRect.OnMoved.Set(_ => FollowScrolling());
        _leftSnapButton.OnClick.Set(() => ShowPage(PageType.left));
        _rightSnapButton.OnClick.Set(() => ShowPage(PageType.right));
    }

    /// <param name="worldIndex">The world's place among all.</param>
    public void SetWorld(int worldIndex)
    {
        // Choosing the shown world again keeps its picture and scroll position.
        if (worldIndex < 0 || worldIndex == _selectWorldIndex) return;
        _selectWorldIndex = worldIndex;
        if (World.Array_.ElementAtOrDefault(worldIndex) is { } world) Header?.SetBackBtnText(TextExtension.GetText(world.Title));
        ShowPicture(worldIndex);
        _shortCut.SetShortCut(worldIndex);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        foreach (var (index, tab) in _worldTabList.Index())
        {
            // The handlers have to be set before a tab is switched on below, since that path
            // reaches SetWorld only through them.
            if (tab == null) continue;
            tab.OnValueChanged.Set(isOn =>
            {
                if (isOn) SetWorld(index);
            });
            // With three worlds and five tabs the first three show; with a single world none does.
            tab.Show(index < World.Array_.Length && World.Array_.Length > 1);
        }
        // A town or chapter that no world claims gives -1, which becomes the first world.
        var here = Math.Max(0, FindOwnWorld());
        if (_worldTabList.ElementAtOrDefault(here) is { } own) own.SetForced(true);
        else SetWorld(here);
    }

    private static int FindOwnWorld()
    {
        if (!Zone.Map_.TryGetValue(Global.GameManager.IngameSetting.IngameID, out var zone)) return 0;
        if (zone.WorldType == eWorldType.Town) return Array.FindIndex(World.Array_, world => world.TownZoneID.Contains(zone.ZoneID));
        return Chapter.Map_.TryGetValue(zone.ChapterID, out var chapter) ? Array.FindIndex(World.Array_, world => world.WorldID == chapter.WorldID) : 0;
    }

    private void ShowPicture(int worldIndex)
    {
        EngineObject.Destroy(_worldMapObj);
        _worldMapObj = null;
        if (UIManager.LoadAsset<SceneObject>($"UI_New/Widgets/Map/UIP_WorldMap{worldIndex:D2}", isBuiltIn: false) is not { } template) return;
        _worldMapObj = template.Copy(_contentTrans);
        // The content takes the picture's size before ShowPlace, which reckons with the content's
        // width.
        if (_worldMapObj.GetComponent<Rect>() is { } picture) _contentTrans.SetSize(picture.Size);
        if (_worldMapObj.GetComponent<UIWorldMapWidget>() is not { } world) return;
        world.Init(worldIndex);
        ShowPlace(world.GetMyPositionRectTrans());
    }

    /// <summary>Brings a place as near to the middle as the ends of the picture allow.</summary>
    private void ShowPlace(Rect? place)
    {
        // The content may just have been resized, so the layout is brought up to date before the
        // widths are read.
        Canvas.UpdateAll();
        // Positions count from the middle of the content. With a view 1000 wide and content 3000
        // wide, half is 500 and room 1500: a place at -1200 is only 300 from the left end, so the
        // left page shows, while one at 500 gives (500 / 1000 + 1) / 2 = 0.75.
        var (half, room) = (_scrollRect.Viewport.Width / 2, _contentTrans.Width / 2);
        if (place == null || half > room + place.AnchoredPosition.X) ShowPage(PageType.left);
        else if (half > room - place.AnchoredPosition.X) ShowPage(PageType.right);
        else Scroll((place.AnchoredPosition.X / (room - half) + 1) / 2);
    }

    /// <summary>
    /// The enum's values matter: 0, 1 and 2 become the shares 0, 0.5 and 1.
    /// </summary>
    private void ShowPage(PageType page) => Scroll((int)page / 2f);

    private void Scroll(float share)
    {
        // Movement left over from a swipe would otherwise carry the map away from the new
        // position.
        _scrollRect.StopMoving();
        _scrollRect.HorizontalPosition = share;
        FollowScrolling();
    }

    private void FollowScrolling()
    {
        var share = _scrollRect.HorizontalPosition;
        // The tolerance lets a share such as 0.0005 or 0.9995 count as an end, so rounding does
        // not leave a useless button visible.
        _currentPage = share <= AlmostAnEnd ? PageType.left : share >= 1 - AlmostAnEnd ? PageType.right : PageType.center;
        _leftSnapButton.Show(_currentPage != PageType.left);
        _rightSnapButton.Show(_currentPage != PageType.right);
    }
}
