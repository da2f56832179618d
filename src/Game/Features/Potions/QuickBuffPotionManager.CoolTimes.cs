using TBL.ItemBuff;
using static Game.CoolBuffItemData;

namespace Game;

// From the press on a place until it can be used again: asked for, at work, resting.
public static partial class QuickBuffPotionManager
{
    /// <summary>The buff counts as over a little before it ends, since its end may be told before this clock reaches it.</summary>
    private static readonly TimeSpan s_margin = TimeSpan.FromSeconds(1);

    /// <summary>Whether a potion of the same kind, drunk from its place, still works or rests. Where no places are shown, nobody takes old records away.</summary>
    public static bool IsCooling(ItemBuff potion) =>
        Now.Cooling.Exists(record => record.coolItemBuffGroupId == potion.ItemBuffGroup && record.coolEndCoolTime > NetworkDevice.Now);

    /// <summary>Goes on with each frame. Watching begins when the channel has told what the character has.</summary>
    public static void RefreshUseCoolTime(Action actionLinkBuff)
    {
        if (!Now.IsShown) return;
        if (!Now.IsWatching)
        {
            if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is not { IsChannelLoadingComplete: true }) return;
            Now.IsWatching = true;
            actionLinkBuff();
        }
        else if (Now.Cooling.Count > 0 && Now.Cooling.Exists(static record => IsOver(record))) EndRests();
    }

    /// <summary>The buffs of the character have changed.</summary>
    private static void RefreshBuffCoolTime(Player player)
    {
        var hasEnded = false;
        foreach (var record in Now.Cooling)
        {
            var buff = record.coolTimeState == State._BUFF_TIME_OFF ? null : FindBuff(player, record.coolItemBuffGroupId);
            if (record.coolTimeState == State._WAIT && buff is not null)
            {
                Begin(record, buff);
                SaveQuickBuffSetting();
            }
            else if (record.coolTimeState == State._START && buff is null && NetworkDevice.Now >= record.coolBuffCoolTime)
            {
                record.coolTimeState = State._BUFF_TIME_OFF;
                hasEnded = true;
            }
        }
        if (!hasEnded) return;
        SaveQuickBuffSetting();
        RefreshBuffItem(isInit: false);
    }

    private static void Begin(CoolBuffItemData record, BuffInfo buff)
    {
        record.coolTimeState = State._START;
        record.coolBuffCoolTime = buff.endTime - s_margin;
        record.coolEndCoolTime = buff.endTime + RestOf(record.coolItemBuffGroupId);
    }

    private static void EndRests()
    {
        Now.Cooling.RemoveAll(IsOver);
        SaveQuickBuffSetting();
        if (OwnPlayer.Current is { } player) OnUpdateAutoBuffItem(player);
        RefreshBuffItem(isInit: false);
    }

    /// <summary>Whatever was heard of the effect: on a clock that is behind it ends too early to be believed.</summary>
    private static bool IsOver(CoolBuffItemData record) => record.coolEndCoolTime <= NetworkDevice.Now;

    /// <summary>How long a kind of potion rests after its effect; a little longer than for the server.</summary>
    internal static TimeSpan RestOf(int itemBuffGroup) =>
        ItemBuffGroupAttribution.Map_.TryGetValue(itemBuffGroup, out var kind) ? TimeSpan.FromSeconds(kind.CoolTime + kind.ClientInterpolationCoolTime) : TimeSpan.Zero;
}
