/*
 * Rolls the drop of a killed monster or an opened thing into the character's bag. Open passes a
 * thing's own row number to Find, which gives the reward within the deed and leaves the messages
 * to deed.Then. The time kept in _toldOfFullBag outlasts a single find and spaces out the notice
 * of a full bag.
 */
using MultiGame;
using TBL.MonsterTable;

namespace Service;

// What monsters leave flies to the character, and tells of itself.
internal sealed partial class FieldSession
{
    /// <summary>Who fights on with a full bag would read it after every monster.</summary>
    private static readonly TimeSpan s_untilToldAgain = TimeSpan.FromMinutes(5);

    private DateTime _toldOfFullBag;

    /// <summary>Some things hold what the row of their own number draws.</summary>
    public void Open(NetPropObject thing) => _player.Do(deed => Find(deed, thing.tblID, thing.networkSceneID));

    /// <param name="from">What left it.</param>
    public void Find(Deed deed, int drop, NetworkSceneId from, TBL.MonsterTable.Monster? monster = null)
    {
        // Read before AddDrop, which may itself fill the last place.
        var hadRoom = deed.Mine.Room > 0;
        var reward = deed.Mine.Reward(eRewardReasonType.MonsterDead);
        reward.Shown.networkSceneId = from;
        // Without a zone or a monster this is null, and both patterns below then hold, so nothing
        // is withheld.
        var gap = Zone == null || monster == null ? null : LevelGapReward.Of(_channel.Stage.MonsterLevel - Tables.character.level);
        var gains = (GainOf(eStatType.Kill_Exp_Ratio), GainOf(eStatType.Kill_Gold_Ratio));
        reward.AddDrop(drop, gap is not { CostGain: false }, gap is not { DropGain: false }, monster == null ? null : gains);
        deed.Mine.Tally(eAchievementType.Get_Item_GameMode_Quantity, reward.Shown.items.Count + reward.Shown.consumeItems.Count, _channel.Stage.GameModeID);
        deed.Then(() =>
        {
            var found = reward.Shown;
            Client!.OnDropReward(monster?.Monster_ID ?? 0, from, found);
            // The default time is long past, so a bag that had room until this drop is told of at
            // once.
            if (hadRoom) _toldOfFullBag = default;
            if (reward.LeftBehind) TellOfFullBag();
            if (monster is not { MonsterDropBroadcast: true } || found.items.Count + found.consumeItems.Count + found.costumeItems.Count == 0) return;
            _channel.Tell(client => client.OnMonsterDropRewardBroadCast(SceneId, Tables.name, monster.Monster_ID, from, found));
        });
    }

    private void TellOfFullBag()
    {
        if (Service.Now < _toldOfFullBag + s_untilToldAgain) return;
        _toldOfFullBag = Service.Now;
        Client!.OnMaxInventoryFullNoGainItem();
    }

    private float GainOf(eStatType stat) => 1 + Hero.Stats.GetStatValue(stat) + BuffEvents.Added(stat, Service.Now);
}
