using DB.account;
using TBL.EventBuffOperation;

namespace Service;

/// <summary>Each weekend monsters leave everybody a fifth more experience or gold, in turn.</summary>
internal static class BuffEvents
{
    /// <summary>The place of a fifth among the values of each row.</summary>
    private const int AFifth = 1;

    private static readonly (eStatType Stat, Notice Name, Notice Text)[] s_turns =
    [
        (eStatType.Kill_Exp_Ratio, new Notice("A bright weekend", "환한 주말"), new Notice("Monsters leave a fifth more experience.", "몬스터에게서 얻는 경험치가 20% 늘어납니다.")),
        (eStatType.Kill_Gold_Ratio, new Notice("A golden weekend", "금빛 주말"), new Notice("Monsters leave a fifth more gold.", "몬스터에게서 얻는 골드가 20% 늘어납니다.")),
    ];

    /// <summary>That of the last weekend and those of the next ones, so that who plays on knows them when they begin.</summary>
    public static List<t_global_buff_system> Around(DateTime now, string language) =>
    [
        .. from saturday in PriceEvents.Weekends(now)
           let turn = TurnOf(saturday)
           let row = RowOf(turn.Stat)
           where row != null
           select new t_global_buff_system
           {
               global_buff_id = (ulong)PriceEvents.WeekOf(saturday),
               global_buff_type_id = row.ID,
               is_global_buff_on = true,
               global_buff_name = turn.Name.In(language),
               description_text = turn.Text.In(language),
               global_buff_start_time = saturday,
               global_buff_end_time = PriceEvents.EndOf(saturday),
           },
    ];

    /// <summary>Whether one of them runs.</summary>
    public static bool AreOn(DateTime now) => PriceEvents.Weekends(now).Any(saturday => saturday <= now && now <= PriceEvents.EndOf(saturday));

    /// <summary>What is added to the value of a character now.</summary>
    public static float Added(eStatType stat, DateTime now) =>
        PriceEvents.Weekends(now).Any(saturday => saturday <= now && now <= PriceEvents.EndOf(saturday) && TurnOf(saturday).Stat == stat) ? RowOf(stat)?.EventBuffValue[AFifth] ?? 0 : 0;

    private static (eStatType Stat, Notice Name, Notice Text) TurnOf(DateTime saturday) => s_turns[PriceEvents.WeekOf(saturday) % s_turns.Length];

    private static EventBuff? RowOf(eStatType stat) => Array.Find(EventBuff.Array_, row => row.EventStatType == stat);
}
