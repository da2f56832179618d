/*
 * Turns a buff's table row into a BuffInfo that a character's battle can take on. Both server
 * overloads go through the one that takes a row number, which fills in texts, times and effects,
 * and then add the end time and either stat changes or an active effect. A missing row gives null
 * all the way up, and AddBuff ignores that.
 */
using MultiGame;
using TBL.Buff;
using UIExtension;
using ZozivuVIR;
using BuffRow = TBL.Buff.BuffInfo;
using EffectRow = TBL.EffectInfoTable.EffectInfo;

namespace Game;

/// <summary>Makes buffs from their rows. What they change, until when, and who cast them, the server tells.</summary>
public static partial class BuffInfoHelper
{
    /// <summary>None without a row.</summary>
    public static BuffInfo? Create(Commander owner, int tableIDX)
    {
        if (!BuffRow.Map_.TryGetValue(tableIDX, out var row)) return null;
        var info = new BuffInfo { TableIDX = tableIDX };
        ApplyBuffInfo(row, info);
        return info;
    }

    /// <summary>A buff as the server tells it: it changes numbers.</summary>
    public static BuffInfo? Create(Commander owner, StatBuff buff)
    {
        if (Create(owner, buff.buffId) is not { } info) return null;
        // Empty slots and those of type None are left out, so a buff may end up with no stats at
        // all; CheckBuffStatValue then turns it away.
        foreach (var stat in (ReadOnlySpan<StatInfo?>)[buff.statInfo_01, buff.statInfo_02])
            if (stat is { type: not eStatType.None }) info.statInfos.Add(stat.CopyTable()!);
        info.endTime = buff.endTime;
        return info;
    }

    /// <summary>A buff as the server tells it: it does something to its character.</summary>
    public static BuffInfo? Create(Commander owner, ActiveBuff buff)
    {
        if (Create(owner, buff.buffId) is not { } info) return null;
        if (buff.activeBuffInfo.CopyTable() is { } active) info.activeBuffInfo = active;
        info.endTime = buff.endTime;
        return info;
    }

    public static void ApplyBuffInfo(BuffRow row, BuffInfo info)
    {
        // Without a text number the name that info already has stays, while the description is
        // emptied.
        info.buffName = row.buffNameID > 0 ? TextExtension.GetText(row.buffNameID) : info.buffName;
        info.buffDesc = row.Desc > 0 ? TextExtension.GetText(row.Desc) : "";
        info.buffType = row.BuffType;
        info.isInfinite = row.IsInfiniteBuffTime_UI;
        info.buffIcon = Global.UIManager.GetIconSprite(row.buffIconResourcePath, true);
        info.lifeTime = row.lifeTime;
        info.maxStackCount = row.maxStackCount;
        info.tickCycleTime = row.tickCycleTime;
        // The row holds a fraction and info whole percent; the cast cuts off the rest, so 0.125
        // becomes 12.
        info.probability = (int)(row.probability * 100);
        info.scaleIncreaseRatio = row.scaleIncreaseRatio;
        info.scaleDecreaseRatio = row.scaleDecreaseRatio;
        info.message = row.messageID > 0 ? TextExtension.GetMessageText(row.messageID) : "";
        if (!string.IsNullOrEmpty(row.messageColor)) info.messageColor = Utility.HexToColor(row.messageColor);
        info.messageTime = row.messageTime;
        info.messageBlinkCycle = row.messageBlinkCycle;

        info.buffGroupId = row.GroupID;
        // A group counts only if its row exists and has isGroupInfoUse set; otherwise group is
        // null and the buff's own effects are taken below.
        var group = BuffGroupInfo.Map_.GetValueOrDefault(row.GroupID) is { isGroupInfoUse: true } shared ? shared : null;
        info.useGroupInfo = group is not null;
        // The group's list wins even when it is empty, since only null falls back to the row.
        Fill(info.buffStartEffects, group?.GroupStartEffects ?? row.buffStartEffects);
        Fill(info.buffSustainEffects, group?.GroupSustainEffects ?? row.buffSustainEffects);
        Fill(info.buffBreakEffects, group?.GroupBreakEffects ?? row.buffBreakEffects);
    }

    private static void Fill(List<EffectInfo> effects, int[] ids)
    {
        // Emptied first, so that applying a row again to the same info does not double its
        // effects.
        effects.Clear();
        foreach (var id in ids)
        {
            // Numbers of 0 or less and those without a row are skipped: of 0 and 7, only 7 can
            // give an effect.
            if (id <= 0 || !EffectRow.Map_.TryGetValue(id, out var row)) continue;
            var effect = new EffectInfo();
            CharacterInfoHelper.ApplyEffectInfo(effect, row);
            effects.Add(effect);
        }
    }
}
