using Engine.UI;

namespace Game;

// What lies over the plates, which give way to it.
public sealed partial class IngameHudManagerWidget
{
    /// <summary>Those that are open.</summary>
    [Authored] private Rect[] _panels = [];

    /// <summary>The entries of these lists. Beside them one looks through.</summary>
    [Authored] private Rect[] _lists = [];

    private Rect? _boss, _target, _levelUp;

    private void FindCovers()
    {
        _boss = Global.UIManager.FindChildHUD<UIBossHUD>(eHUDName.BossHpGauge).Live()?.Transform as Rect;
        _target = Global.UIManager.FindChildHUD<UITargetInfoWidget>(eHUDName.TargetInfo).Live()?.Panel;
        _levelUp = UILevelUpWidget.Shown?.Sign;
    }

    private bool IsCovered(in PlateArea area)
    {
        if (IsOver(area, _boss) || IsOver(area, _target) || IsOver(area, _levelUp)) return true;
        foreach (var panel in _panels)
            if (IsOver(area, panel)) return true;
        foreach (var list in _lists)
            if (list && HasEntryOver(area, list)) return true;
        return false;
    }

    /// <summary>Entries that are scrolled away hide nothing.</summary>
    private static bool HasEntryOver(in PlateArea area, Rect list)
    {
        if (list.Parent is not Rect view || !area.LiesUnder(view)) return false;
        foreach (var entry in list.Children)
            if (IsOver(area, entry as Rect)) return true;
        return false;
    }

    private static bool IsOver(in PlateArea area, Rect? panel) => panel && panel!.Owner.Active && area.LiesUnder(panel);
}
