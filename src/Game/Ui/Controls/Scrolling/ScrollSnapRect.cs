/*
 * Moves the content of a scroll view so that one page stands in the view. Initialize comes first:
 * it places the pages and stores in _pagePositions where the content must be for each. Buttons and
 * ended drags both go to TurnTo, which sets _currentPage and the goal, and OnFrame glides there
 * while IsLerp is set. During a drag the icons follow the nearest page, while the number and the
 * buttons keep to _currentPage until TurnTo changes it.
 */
using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Turns whole pages, by swiping or with buttons. The screen that owns the pages calls <see cref="Initialize"/>.</summary>
public sealed partial class ScrollSnapRect : UIComponent, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>The longest drag that counts as a swipe, in seconds.</summary>
    public float fastSwipeThresholdTime = 0.3f;

    /// <summary>The shortest way that counts as a swipe.</summary>
    public int fastSwipeThresholdDistance = 100;

    /// <summary>How fast the pages glide.</summary>
    public float decelerationRate = 10;
    public SceneObject? prevButton;
    public SceneObject? nextButton;
    [Waiting("No view shows marks for its pages.")]
    public Sprite? unselectedPage;
    [Waiting("No view shows marks for its pages.")]
    public Sprite? selectedPage;

    /// <summary>The parent of one icon a page.</summary>
    [Waiting("No view shows marks for its pages.")]
    public Transform? pageSelectionIcons;

    /// <summary>Shows the page and their number.</summary>
    public TextGraphic? PageText;

    /// <summary>How far lists inside a page are dragged before the page turns.</summary>
    public float HorizontalSensitive = 30;

    /// <summary>
    /// Places of the content, not of the pages: each is the negated place of its page.
    /// </summary>
    private readonly List<Vector2> _pagePositions = [];
    private readonly PageIcons _icons = new();
    private ScrollView? _scrollRectComponent;
    private bool _horizontal;
    private int _pageLength;
    /// <summary>
    /// The page at rest or being glided to; during a drag it is still the one from before.
    /// </summary>
    private int _currentPage;
    private Vector2 _lerpTo;
    private bool _dragging;
    private double _timeStamp;
    private Vector2 _startPosition;

    /// <summary>A page is gliding into view.</summary>
    public bool IsLerp { get; private set; }

    private Rect _container => _scrollRectComponent!.Content;

    private int _pageCount => _pagePositions.Count;

    public void Initialize(int startingPage)
    {
        _scrollRectComponent = GetComponent<ScrollView>();
        if (_scrollRectComponent == null) return;
        // Both directions or neither count as horizontal.
        _horizontal = _scrollRectComponent.Horizontal || !_scrollRectComponent.Vertical;
        if (_scrollRectComponent.Horizontal == _scrollRectComponent.Vertical)
            Log.Warning("Confusing setting of horizontal/vertical direction. Default set to horizontal.");
        // A glide from an earlier call would head for a place in the old layout.
        IsLerp = false;
        PlacePages();
        if (_pageCount == 0) return;

        _currentPage = Math.Clamp(startingPage, 0, _pageCount - 1);
        _container.AnchoredPosition = _pagePositions[_currentPage];
        // This needs the page count from PlacePages, since the icons are checked against it.
        _icons.Init(pageSelectionIcons, _pageCount, unselectedPage, selectedPage);
        _icons.Select(_currentPage);
        ButtonOn(nextButton)?.OnClick.Set(NextScreen);
        ButtonOn(prevButton)?.OnClick.Set(PreviousScreen);
        ShowPageNumber(_currentPage);
    }

    public void NextScreen() => TurnTo(_currentPage + 1);

    public void PreviousScreen() => TurnTo(_currentPage - 1);

    /// <summary>
    /// Stops a glide under way, so that it does not pull against the drag. The first OnDrag sets
    /// _dragging and starts the measuring.
    /// </summary>
    public void OnBeginDrag(PointerEvent aEventData) => IsLerp = _dragging = false;

    public void OnDrag(PointerEvent aEventData)
    {
        if (_pageCount == 0) return;
        if (_dragging)
        {
            _icons.Select(FindNearestPage());
            return;
        }
        // The first drag event only notes the time and place from which OnEndDrag judges a swipe.
        _dragging = true;
        _timeStamp = Clock.UnscaledTime;
        _startPosition = _container.AnchoredPosition;
    }

    public void OnEndDrag(PointerEvent aEventData)
    {
        if (!_dragging) return;
        _dragging = false;
        var way = _container.AnchoredPosition - _startPosition;
        // Turning forward moves the content left, so X is negated, or up, where Y grows already.
        var forward = _horizontal ? -way.X : way.Y;
        // With the default thresholds and pages of 800, a drag of 150 in 0.2 seconds turns one
        // page, even though the old page is still the nearest. A slow or short drag, or one of a
        // whole page or more, goes to the nearest page instead.
        var isSwipe = Clock.UnscaledTime - _timeStamp < fastSwipeThresholdTime
            && MathF.Abs(forward) > fastSwipeThresholdDistance && MathF.Abs(forward) < _pageLength;
        TurnTo(isSwipe ? _currentPage + MathF.Sign(forward) : FindNearestPage());
    }

    protected override void OnFrame()
    {
        if (!IsLerp) return;
        // Each frame covers a share of the way that is left, about 0.16 for a rate of 10 and 0.016
        // seconds, so the glide slows towards its end. The limit of 1 keeps a long frame from
        // overshooting.
        var place = Vector2.Lerp(_container.AnchoredPosition, _lerpTo, MathF.Min(decelerationRate * Clock.Delta, 1));
        // Closer than half a unit it jumps to the goal, because ever smaller shares would keep the
        // glide going long after it can be seen.
        if (Vector2.DistanceSquared(place, _lerpTo) < 0.25f)
        {
            place = _lerpTo;
            IsLerp = false;
        }
        _container.AnchoredPosition = place;
        _scrollRectComponent!.StopMoving();
        _icons.Select(FindNearestPage());
    }

    private static Button? ButtonOn(SceneObject? owner) => owner ? owner.GetComponent<Button>() : null;

    /// <summary>Makes the content as long as all pages, with the page that is in its middle in the middle of the view.</summary>
    private void PlacePages()
    {
        _pagePositions.Clear();
        _pageLength = (int)(_horizontal ? Rect.Width : Rect.Height);
        var count = _container.ChildCount;
        var along = _horizontal ? Vector2.UnitX : -Vector2.UnitY;
        _container.SetSize(_horizontal ? new Vector2(count * _pageLength, Rect.Height) : new Vector2(Rect.Width, count * _pageLength));
        _container.SetAnchors(new Vector2(0.5f), new Vector2(0.5f));
        _container.Pivot = new Vector2(0.5f);
        for (var i = 0; i < count; i++)
        {
            if (_container.GetChild(i) is not Rect page) continue;
            // The pages lie evenly around the middle. Three horizontal pages of 400 stand at -400,
            // 0 and 400, so the content must be at 400 to show the first. Vertically the first
            // page is the topmost.
            var place = along * ((i - (count - 1) * 0.5f) * _pageLength);
            page.SetAnchors(new Vector2(0.5f), new Vector2(0.5f));
            page.AnchoredPosition = place;
            _pagePositions.Add(-place);
        }
    }

    private void TurnTo(int page)
    {
        if (_pageCount == 0) return;
        // Going on from the last page or back from the first stays on that page.
        _currentPage = Math.Clamp(page, 0, _pageCount - 1);
        _lerpTo = _pagePositions[_currentPage];
        IsLerp = true;
        ShowPageNumber(_currentPage);
    }

    private void ShowPageNumber(int page)
    {
        // Pages count from 0 but are shown from 1, so the first of three reads "1/3".
        if (PageText) PageText.Text = $"{page + 1}/{_pageCount}";
        if (ButtonOn(prevButton) is { } previous) previous.Interactable = page > 0;
        if (ButtonOn(nextButton) is { } next) next.Interactable = page < _pageCount - 1;
    }

    private int FindNearestPage()
    {
        var nearest = 0;
        var place = _container.AnchoredPosition;
        // Squared distances are enough to compare. Of two pages equally near, the earlier one
        // stays.
        for (var i = 1; i < _pageCount; i++)
            if (Vector2.DistanceSquared(_pagePositions[i], place) < Vector2.DistanceSquared(_pagePositions[nearest], place)) nearest = i;
        return nearest;
    }
}
