using System.Collections;
using System.Numerics;
using Engine.UI;
using OutGame;

namespace Game;

/// <summary>What the servers recommend, one banner after the other. They glide past, and follow the pointer that draws them to the side.</summary>
public sealed partial class UIShopBanners : UIComponent, IBeforeDrag, IBeginDrag, IEndDrag
{
    [Authored] private ListView scrollView = null!;

    /// <summary>Leads from the last banner back to the first.</summary>
    [Authored] private uTweenMoveScrollBar twMoveScroll = null!;

    /// <summary>How long each stays.</summary>
    [Authored] private float moveBannerTime = 10;

    /// <summary>What is shorter is no draw, in units of the screen.</summary>
    [Authored] private float changeSnapDistance = 80;

    private List<Banner> bannerList = [];
    private Vector2 beginDragContentsPosition;
    private bool moveBanner;
    private int bannerIndex;
    private float elaspeTime;
    private float _width;
    private bool _isHeld;

    /// <summary>Hears which part of the shop a banner speaks of.</summary>
    public Action<eCashShopCategoryType>? Choose { get; set; }

    /// <summary>Whoever presses a banner means that one.</summary>
    void IBeforeDrag.OnBeforeDrag(PointerEvent pointer) => _isHeld = true;

    void IBeginDrag.OnBeginDrag(PointerEvent pointer)
    {
        beginDragContentsPosition = scrollView.ScrollView.Content.AnchoredPosition;
        moveBanner = false;
        twMoveScroll.Enabled = false;
        scrollView.Snaps = true;
    }

    void IDrag.OnDrag(PointerEvent pointer) { }

    void IEndDrag.OnEndDrag(PointerEvent pointer)
    {
        var way = beginDragContentsPosition.X - scrollView.ScrollView.Content.AnchoredPosition.X;
        if (MathF.Abs(way) > changeSnapDistance) StartRoutine(MoveBanner(bannerIndex + MathF.Sign(way)));
    }

    protected override void OnStarted()
    {
        scrollView.SnapFinished += OnSnapItemFinished;
        twMoveScroll.Finished.Set(OnTweenScrollFinished);
        scrollView.Init(0, OnGetItemByIndex);
        Requests.AskLobby(static lobby => lobby.GetBanners(), reply =>
        {
            if (!this) return;
            bannerList = reply.outBannerList.FindAll(static banner => banner.language == (int)Global.DataManager.Language);
            ShowBanners();
            bannerList.ForEach(UIBannerSlot.Prepare);
            PlayMoveBanner();
        }, quiet: true).LeaveRunning();
    }

    protected override void OnFrame()
    {
        if (_width != Rect.Width) ShowBanners();
        _isHeld &= Input.Held(MouseButton.Left);
        if (!moveBanner || _isHeld || (elaspeTime += Clock.Delta) <= moveBannerTime) return;
        elaspeTime = 0;
        if (bannerIndex < bannerList.Count - 1) scrollView.SnapTarget = ++bannerIndex;
        else ReturnToFirst();
    }

    /// <summary>Each is as wide as the strip, and that as the window allows.</summary>
    private void ShowBanners()
    {
        _width = Rect.Width;
        scrollView.Templates[0].SetWidth(_width);
        scrollView.SetCount(bannerList.Count, resetPosition: true);
        scrollView.MoveTo(bannerIndex);
    }

    private ListItem? OnGetItemByIndex(ListView list, int index)
    {
        if (list.NewItem("prefabBanner") is not { } item) return null;
        item.Rect.SetWidth(_width);
        item.GetComponent<UIBannerSlot>()!.SetData(bannerList[index], Open);
        return item;
    }

    private void PlayMoveBanner() => (moveBanner, elaspeTime) = (bannerList.Count > 1, 0);

    private void ReturnToFirst()
    {
        // The list would hold on to the last one meanwhile.
        moveBanner = scrollView.Snaps = false;
        twMoveScroll.SetStartToCurrentValue();
        twMoveScroll.Rewind();
        twMoveScroll.Play();
    }

    private void OnTweenScrollFinished()
    {
        scrollView.Snaps = true;
        PlayMoveBanner();
    }

    private void OnSnapItemFinished(ListView list, ListItem item)
    {
        if (!moveBanner) PlayMoveBanner();
        bannerIndex = item.Index;
    }

    private IEnumerator MoveBanner(int snapIndex)
    {
        if (snapIndex < 0 || snapIndex >= bannerList.Count) yield break;
        yield return null;
        scrollView.SnapTarget = bannerIndex = snapIndex;
    }

    /// <summary>A link leads to a page of the web, or to a tab here.</summary>
    private void Open(string link)
    {
        if (Enum.TryParse(link, out eCashShopCategoryType category)) Choose?.Invoke(category);
        else if (link.Length > 0) WebPage.Show(link);
    }
}
