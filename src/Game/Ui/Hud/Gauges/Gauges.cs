using Engine.UI;

namespace Game;

/// <summary>What all gauges of a character work out alike.</summary>
internal static class Gauges
{
    /// <summary>0 to 1; 0 also for who has no health at all.</summary>
    public static float HealthShare(CharacterBattle battle)
    {
        int most = battle.MaxHealthPoint;
        return most > 0 ? Math.Clamp((float)((decimal)(int)battle.HealthPoint / most), 0, 1) : 0;
    }

    /// <summary>Whoever can have no rage has no line for it either.</summary>
    /// <param name="fill">Lies in the line.</param>
    public static void ShowRage(CharacterBattle battle, Image? fill)
    {
        if (fill == null) return;
        var most = battle.Stat?.RpMaxPoint ?? 0;
        fill.Transform.Parent!.Owner.SetActive(most > 0);
        fill.FillAmount = most > 0 ? Math.Clamp(battle.RpCurPoint / most, 0, 1) : 0;
    }

    /// <summary>Shows the shield with a mark at the end of each of its points; nothing when it is spent.</summary>
    /// <param name="units">Its first child is the mark that others are copies of.</param>
    public static void ShowShield(CharacterBattle battle, Slider? slider, Rect? units)
    {
        if (slider == null) return;
        var (shield, most) = (battle.ShieldPoint, battle.MaxShieldPoint);
        slider.Owner.SetActive(shield > 0);
        if (shield == 0 || most == 0) return;
        slider.Value = (float)shield / most;
        if (units == null || units.ChildCount == 0) return;
        for (var i = 0; i < most; i++)
        {
            var mark = (Rect)(i < units.ChildCount ? units.GetChild(i) : units.GetChild(0).Copy(units));
            mark.AnchoredPosition = mark.AnchoredPosition with { X = units.Width / most * (i + 1) };
            mark.Owner.SetActive(true);
        }
        for (var i = (int)most; i < units.ChildCount; i++) units.GetChild(i).Owner.SetActive(false);
    }
}
