using Engine.UI;
using TBL.WorldMap;

namespace Game;

/// <summary>The short ways beside the map of a world: one press, and the character is on its way.</summary>
public sealed partial class UIWorldMapShortCut : UIComponent
{
    /// <summary>Opens and closes the panel.</summary>
    [Authored] private Button showBtn = null!;

    /// <summary>What the button shows while the panel is closed, and while it is open.</summary>
    [Authored] private SceneObject openBtnImg = null!;
    [Authored] private SceneObject closeBtnImg = null!;
    [Authored] private SceneObject shortCutObj = null!;
    [Authored] private Transform shortCutParent = null!;
    [Authored] private UIForgeQuickMove shortCutSlot = null!;

    private World? _world;
    private bool _openShortCut = true;

    /// <param name="worldIndex">The world's place among all; one without short ways hides the panel.</param>
    public void SetShortCut(int worldIndex)
    {
        _world = World.Array_.ElementAtOrDefault(worldIndex);
        var hasWays = _world?.ShortCutZoneID.Any(Zone.Map_.ContainsKey) == true;
        Owner.SetActive(hasWays);
        if (hasWays) ShowShortCut(Global.UIManager.openWorldMapShortCut);
    }

    public void ShowShortCut(bool show)
    {
        Global.UIManager.openWorldMapShortCut = _openShortCut = show;
        openBtnImg.SetActive(!show);
        closeBtnImg.SetActive(show);
        if (show) Fill();
        shortCutObj.SetActive(show);
    }

    protected override void OnCreated() => showBtn.OnClick.Set(() => ShowShortCut(!_openShortCut));

    private void Fill()
    {
        using var rows = new PooledRows<UIForgeQuickMove>(shortCutParent, shortCutSlot);
        foreach (var id in _world!.ShortCutZoneID)
            if (Zone.Map_.TryGetValue(id, out var zone)) rows.Next().SetQuickMove(zone.WorldType, id);
    }
}
