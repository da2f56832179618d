namespace Game;

/// <summary>What buffs say of themselves.</summary>
internal static class BuffTexts
{
    /// <summary>How many numbers a description may name.</summary>
    private const int Places = 3;

    private static readonly TimeTexts s_timeLeft = new(Hours: 52000005, Minutes: 52000006, Seconds: 52000007);

    public static string TimeLeft(TimeSpan time) => s_timeLeft.Write(time);

    /// <summary>The description with the buff's numbers: those of its stats, else that of its effect.</summary>
    public static string Describe(BuffInfo buff)
    {
        var stats = buff.statInfos;
        if (stats is [{ type: not eStatType.None }, ..])
        {
            var values = new object[Math.Max(Places, stats.Count)];
            for (var i = 0; i < values.Length; i++) values[i] = i < stats.Count ? stats[i].value : 0f;
            return StringUtil.Format(buff.buffDesc, values);
        }
        return buff.activeBuffInfo.type == eActiveBuffType.None ? buff.buffDesc : StringUtil.Format(buff.buffDesc, buff.activeBuffInfo.value, 0f, 0f);
    }
}
