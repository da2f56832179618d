using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Keeps a notice clear of what the player reads meanwhile: the target's health in the world, his purse on a page.</summary>
public sealed partial class NoticePlace : UIComponent
{
    private const float BelowGauge = 62, Gap = 8;

    /// <summary>Farther to the side it would cover the page's title.</summary>
    private const float FarthestAside = 190;

    private Vector2 _place;

    protected override void OnCreated() => _place = Rect.AnchoredPosition;

    protected override void OnFrame()
    {
        var place = _place;
        if (Global.UIManager.GetCurScene() is UIScene { Header: { } header } and not UIIngameScene) place.X -= Math.Clamp(WidthOverPurse(header), 0, FarthestAside);
        else place.Y -= BelowGauge;
        if (place != Rect.AnchoredPosition) Rect.AnchoredPosition = place;
    }

    private float WidthOverPurse(UIHeader header)
    {
        if (header.FirstCost is not { } purse || Rect.Parent is not Rect page) return 0;
        return _place.X + Rect.Width / 2 + Gap - page.ToLocal(purse.ToWorld(new Vector3(purse.Min, 0))).X;
    }
}
