namespace Game;

// What does the own character good stands apart from what does it harm.
public partial class PlayerHpGaugeWidget
{
    /// <summary>Seconds; what ends sooner is not worth a look.</summary>
    private const float ShortestBuff = 0.3f;

    [Authored] private List<BuffIconInfo> buffIconList = [];

    /// <summary>There are more than there is room for.</summary>
    [Authored] private SceneObject? buffCountOverflow;
    [Authored] private List<BuffIconInfo> deBuffIconList = [];
    [Authored] private SceneObject? deBuffCountOverflow;

    public override void UpdateBuffIcon()
    {
        if (TargetCharacter.Live() is not { } target) return;
        var good = new BuffPlaces(buffIconList);
        var bad = new BuffPlaces(deBuffIconList);
        var now = NetworkDevice.Now;
        foreach (var buff in Global.GameManager.IngameSetting.GlobalBuffList)
            if (buff.is_global_buff_on && buff.global_buff_start_time <= now && buff.global_buff_end_time >= now) good.Show(buff);
        foreach (var buff in ShownBuff.Of(target))
        {
            if (buff.Buff.remainTime < ShortestBuff) continue;
            if (buff.Row.BuffType is eBuffType.StatBuff or eBuffType.ActiveBuff) good.Show(buff);
            else if (buff.Row.BuffType is eBuffType.StatDeBuff or eBuffType.ActiveDeBuff) bad.Show(buff);
        }
        good.HideRest();
        bad.HideRest();
        buffCountOverflow.Show(good.Overflows);
        deBuffCountOverflow.Show(bad.Overflows);
    }
}
