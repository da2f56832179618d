using System.Numerics;
using Engine.UI;
using OutGame;

namespace Game;

/// <summary>What the servers recommend, one banner after the other. A draw to the side shows the next one at once.</summary>
public sealed partial class UIShopBanners : UIComponent, IBeginDrag, IEndDrag
{
    [Authored] private UIBannerSlot _slot = null!;

    /// <summary>How long each stays.</summary>
    [Authored] private float moveBannerTime = 10;

    /// <summary>What is shorter is no draw, in units of the screen.</summary>
    [Authored] private float changeSnapDistance = 80;

    private List<Banner> bannerList = [];
    private int bannerIndex;
    private float elaspeTime;
    private bool _isHeld;

    /// <summary>Hears which part of the shop a banner speaks of.</summary>
    public Action<eCashShopCategoryType>? Choose { get; set; }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer) => _isHeld = true;

    void IEndDrag.OnEndDrag(PointerEvent pointer)
    {
        (_isHeld, elaspeTime) = (false, 0);
        var way = (pointer.Position - pointer.PressPosition).X / (GetComponentInParent<CanvasScaler>()?.Factor ?? 1);
        if (MathF.Abs(way) > changeSnapDistance) MoveBanner(bannerIndex - MathF.Sign(way));
    }

    protected override void OnStarted()
    {
        _slot.Show(false);
        Requests.AskLobby(static lobby => lobby.GetBanners(), reply =>
        {
            if (!this) return;
            bannerList = reply.outBannerList.FindAll(static banner => banner.language == (int)Global.DataManager.Language);
            _slot.Show(bannerList.Count > 0);
            MoveBanner(0);
        }, quiet: true).LeaveRunning();
    }

    protected override void OnFrame()
    {
        if (_isHeld || bannerList.Count < 2 || (elaspeTime += Clock.Delta) < moveBannerTime) return;
        elaspeTime = 0;
        MoveBanner((bannerIndex + 1) % bannerList.Count);
    }

    private void MoveBanner(int index)
    {
        if (index < 0 || index >= bannerList.Count) return;
        bannerIndex = index;
        _slot.SetData(bannerList[index], Open);
    }

    /// <summary>A link leads to a page of the web, or to a tab here.</summary>
    private void Open(string link)
    {
        if (Enum.TryParse(link, out eCashShopCategoryType category)) Choose?.Invoke(category);
        else if (link.Length > 0) WebPage.Show(link);
    }
}
