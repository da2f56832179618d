/*
 * Lets game masters call monsters, hide themselves and give themselves things. Each request checks
 * `IsGameMaster` before it changes anything. Monsters and invisibility act on the channel and are
 * told to the other members, while cheats go through a deed of the player and its reward.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using TBL.RewardTable;

namespace Service;

// What only game masters may ask for.
internal sealed partial class FieldSession
{
    private const int Percent = 100;

    /// <summary>No farther from who calls it a monster appears.</summary>
    private const float FarthestCall = 10;

    /// <summary>Others do not see the player, also behind the next gate.</summary>
    public bool IsInvisible { get; private set; }

    public override void CreateMonsterAsync(int monsterID, short level, Delegate_CreateMonsterAsync__out__ return_action__, Current current__)
    {
        // `Client` is null until loading is completed, so nobody can call a monster into a channel
        // he has not entered.
        if (!_player.IsGameMaster || Client == null || !TBL.MonsterTable.Monster.Map_.TryGetValue(monsterID, out var row))
        {
            return_action__(eSERVER_ERROR.FAILURE, new NetMonster());
            return;
        }
        // `way` is the direction from the caller to the monster. Half a turn more makes it face
        // him: at 0 it stands along +z and looks along -z.
        var (distance, way) = (FarthestCall * Random.Shared.NextSingle(), MathF.Tau * Random.Shared.NextSingle());
        var place = new LDSpawnObject
        {
            _networkSceneID = _channel.NewSceneId(),
            _objectType = eObjectType.MONSTER,
            _tblID = monsterID,
            _position = _channel.Edges.Stop(Position, Position + distance * new Vector3(MathF.Sin(way), 0, MathF.Cos(way))),
            _radY = way + MathF.PI,
        };
        // Who was called once does not come back by itself.
        var monster = new Monster(_channel, place, row, Math.Max((short)1, level), respawn: null);
        // Added before it is told, so that `FindMonster` knows the number by the time clients hear
        // it. The caller gets the monster with the answer instead.
        _channel.Add(monster);
        _channel.Tell(client => client.OnJoin(monster.Net), except: this);
        return_action__(eSERVER_ERROR.SUCCESS, monster.Net);
    }

    public override void GMInvisibleRequest(bool invisible, Delegate_GMInvisibleRequest__out__ return_action__, Current current__)
    {
        if (!_player.IsGameMaster)
        {
            return_action__(eSERVER_ERROR.FAILURE);
            return;
        }
        // Asking for the state that already holds succeeds without a push, so others do not see a
        // second join or leave.
        if (IsInvisible != invisible)
        {
            // The flag outlasts the push: `Objects` reads it to leave the player out of what later
            // newcomers see.
            IsInvisible = invisible;
            if (invisible) _channel.Tell(client => client.OnLeave(SceneId, true), except: this);
            else _channel.Tell(client => client.OnJoin(NetPlayer()), except: this);
        }
        return_action__(eSERVER_ERROR.SUCCESS);
    }

    /// <summary>The text is an amount, or for an item its id.</summary>
    public override void CheatAsync(eCheatType cheatType, string msg, Delegate_CheatAsync__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            Need(_player.IsGameMaster);
            // The whole text must be a number of 0 or more, so no cheat can take anything away by
            // a negative amount.
            Need(int.TryParse(msg, out var value) && value >= 0);
            var gift = deed.Mine.Reward(eRewardReasonType.None);
            switch (cheatType)
            {
                case eCheatType.GetExp: gift.AddExperience(value); break;
                case eCheatType.GetItem: gift.AddItem(value, 1); break;
                case eCheatType.GuardianCreate: gift.Add(new RewardPart(RewardKind.Guardian, value, 1)); break;
                case eCheatType.AddGold: gift.AddCost(eCostType.Gold, value); break;
                case eCheatType.AddBonusCash: gift.AddCost(eCostType.BonusCash, value); break;
                case eCheatType.AddCash: gift.AddCost(eCostType.Cash, value); break;
                // Multiplied in long so that a large percentage cannot overflow. With a maximum of
                // 1234, 50 gives 617, 250 gives 1234, and 0 still leaves 1 health. For the dead
                // the `when` fails and the request ends in the refusal below.
                case eCheatType.PercentHP when IsAlive: deed.Mine.Tables.hp.value = Math.Clamp((int)((long)Hero.MaxHealth * value / Percent), 1, Hero.MaxHealth); break;
                default: throw new Refusal(eSERVER_ERROR.FAILURE);
            }
        }, return_action__.Invoke);
}
