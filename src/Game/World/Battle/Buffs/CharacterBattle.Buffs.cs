using TBL.GuildTable;
using TBL.ItemBuff;

namespace Game;

// The buffs that the server has put on the character.
public partial class CharacterBattle
{
    private const int Weakest = int.MaxValue;

    /// <summary>The character itself, as the event wants it.</summary>
    private object[]? _ownerArgument;

    /// <summary>Takes over the buffs with which the character came.</summary>
    public void InitializeBuffInfos()
    {
        if (_owner.Live() is not { _peerInfo: { } peer } owner) return;
        foreach (var buff in peer.statBuffList ?? []) AddBuff(BuffInfoHelper.Create(owner, buff), isNew: false);
        foreach (var buff in peer.activeBuffList ?? []) AddBuff(BuffInfoHelper.Create(owner, buff), isNew: false);
    }

    /// <summary>One that the character has already only gets a new end, and counts once more.</summary>
    public void AddBuff(BuffInfo? buffInfo, bool isNew)
    {
        if (buffInfo is null || _owner == null || !GetAcceptAddBuff(buffInfo) || !CheckBuffStatValue(buffInfo)) return;
        var remainTime = (float)(buffInfo.endTime - NetworkDevice.Now).TotalSeconds;
        if (FindBuff(buffInfo.TableIDX) is { } present)
        {
            present.remainTime = remainTime;
            if (present.stackCount < buffInfo.maxStackCount) present.stackCount++;
            present.Info.endTime = buffInfo.endTime;
        }
        else
        {
            var buff = new Buff { remainTime = remainTime };
            buff.ApplyActionTask(_owner, buffInfo);
            buff.Init(isNew, createFx: TakeOverShow(buffInfo));
            BuffList.Add(new(buffInfo, buff));
        }
        if (isNew && _owner.IsMyPlayerCommander()) Global.UIManager.FindChildHUD<UIBuffIconWidget>(eHUDName.BuffIcon)?.SetNewBuff(buffInfo);
        TellBuffs();
    }

    /// <summary>The dead take only what outlasts death: potions and a guild's greetings.</summary>
    public bool GetAcceptAddBuff(BuffInfo buffInfo) =>
        !IsDeathState
        || Array.Exists(ItemBuff.Array_, row => row.BuffGroupID == buffInfo.buffGroupId)
        || Array.Exists(EliteLevel.Array_, row => row.GreetingBuffGroupID >= 1 && row.GreetingBuffGroupID == buffInfo.buffGroupId);

    /// <summary>Whether the buff changes anything.</summary>
    public bool CheckBuffStatValue(BuffInfo buffInfo) =>
        buffInfo.activeBuffInfo.type != eActiveBuffType.None || buffInfo.statInfos.Exists(static stat => stat.type != eStatType.None);

    /// <summary>Does to the character what the buff says, or takes it back.</summary>
    public void CalcBuffStatDeltaInfos(Buff buff, bool bAddDelta)
    {
        if (Stat is not { } stat) return;
        foreach (var change in buff.Info.statInfos)
        {
            stat.AddProperties(change.type, change.value, !bAddDelta, StatCategory.Buff);
            if (change.type is eStatType.Max_Hp or eStatType.Max_Hp_Ratio) RefreshHealthPoint();
        }
        var (type, caster) = (buff.Info.activeBuffInfo.type, buff.Info.caster);
        if (bAddDelta) stat.crowdControlStateRef.EnterCrowdControlState(type, caster);
        else stat.crowdControlStateRef.ExitCrowdControlState(type, caster);
    }

    /// <summary>Forgets a buff that has ended.</summary>
    public void RemoveBuffList(BuffInfo deletedBuffInfo)
    {
        var place = BuffList.FindIndex(pair => pair.Key == deletedBuffInfo);
        if (place < 0) return;
        BuffList.RemoveAt(place);
        TellBuffs();
    }

    /// <summary>Ends a buff, also by what it was refreshed with.</summary>
    public void RemoveBuff(BuffInfo? buffInfo)
    {
        if (buffInfo is not null) FindBuff(buffInfo.TableIDX)?.OnDestroy();
    }

    /// <summary>Ends the buff of a row; what still holds the character does so anew.</summary>
    public void RemoveBuff(int index)
    {
        if (FindBuff(index) is not { } buff) return;
        buff.OnDestroy();
        // What was weaker than the rest, or held nobody, leaves that as it is.
        if (!buff.Info.IsActiveBuff || FindStrongest() is not { } next || PriorityOf(buff) > PriorityOf(next)) return;
        // What it had hidden is seen again.
        next.CreateBuffSustainEffects();
        SetLowPriorityBuffAction();
    }

    /// <summary>The buff that a potion of the same kind has given, or none.</summary>
    public BuffInfo? GetBuffStatByItem(ItemBuff tbl_item_buff)
    {
        foreach (var (info, _) in BuffList)
        {
            var potion = Array.Find(ItemBuff.Array_, row => row.BuffGroupID == info.buffGroupId);
            if (potion?.ItemBuffGroup == tbl_item_buff.ItemBuffGroup) return info;
        }
        return null;
    }

    private Buff? FindBuff(int tableIDX)
    {
        foreach (var (info, buff) in BuffList)
            if (info.TableIDX == tableIDX) return buff;
        return null;
    }

    private void TellBuffs() => Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateBuffIcon, _ownerArgument ??= [_owner!]);
}
