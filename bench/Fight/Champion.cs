using System.Diagnostics;
using Channel;
using DB;
using Engine;
using Engine.UI;
using Gallery;
using Game;
using MultiGame;
using Service.Tests;
using Shared;
using TBL.DungeonTable;
using TBL.PotionTable;
using ZozivuVIR;

namespace Bench.Fight;

/// <summary>
/// The program as it is shipped, without its window, beside a service of its own. Its character has come so far in the story, wears what the fields leave to somebody of its
/// level, and fights by itself.
/// </summary>
internal sealed class Champion : IDisposable
{
    /// <summary>The service takes this one for a game master, who may call monsters.</summary>
    private const string Account = "master";

    private static readonly TimeSpan s_longest = TimeSpan.FromMinutes(10);

    private readonly string _data = Directory.CreateTempSubdirectory("duels-bench-").FullName;
    private readonly ServiceProcess _service;
    private readonly Host _host;
    private int _least;

    /// <param name="quest">The one that the story has come to.</param>
    /// <param name="level">At least this, and that of the quest.</param>
    /// <param name="before">What the character does before its player comes.</param>
    public Champion(eCharacterClassType type, int quest, int level, Func<ServiceProcess, TestClient, Task> before)
    {
        _service = new ServiceProcess(_data, "--content", Options.Content, "--quest", $"{quest}", "--level", $"{level}");
        DispatchLoop.Run(async () =>
        {
            using var player = await TestClient.Play(_service, Account, type);
            await before(_service, player);
            // Where it is now is kept when it leaves.
            await Task.Delay(500);
        });
        _host = new Host(new HostSettings { ContentFolder = Options.Content, DataFolder = Path.Combine(_data, "client") });
        foreach (var key in (string[])[TutorialInfoManager.PreferencesKey, QXQuestManager.OpeningKey, EventRewardInfoManager.NoticeKey]) Preferences.SetInt(key, 0);
        DataManager.FindClientInfoURL = () => _service.ClientInfoUrl;
        Scenes.Load("Start");
        _host.Run(1);
        Global.LoginManager.SaveDevelopId(Account);
        Main.Instance.OnChangeScene(EUIScene.AppVerifying);
        ComeIn();
        ChoosePotion();
        // As on a weak machine: several fights go on beside each other.
        Clock.TargetFrameRate = 20;
    }

    private static bool IsThere => Own && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress();

    private static Player? Own => Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live();

    /// <summary>In hundredths of all that it can have.</summary>
    private static int Health => Own is { Battle: var body } ? 100 * (int)body.HealthPoint / Math.Max(1, (int)body.MaxHealthPoint) : 0;

    private static int Potions => RecordHost.Player.consume_inventory.Where(static stack => Array.Exists(QuickPotion.Array_, potion => potion.ItemID == stack.item_id)).Sum(static stack => stack.count);

    /// <summary>Fights whoever is called, one after the other, until one side has fallen.</summary>
    public Duel Meet(int monster, short level, int count)
    {
        var left = 0;
        return Fight(() =>
        {
            for (; count > 0 && left == 0; count--)
            {
                var foe = Call(monster, level);
                FightUntil(() => Own is { Battle.IsDeathState: true } || !foe || foe.Battle.IsDeathState);
                left = LeftOf(foe);
            }
            return left;
        });
    }

    /// <summary>Sets out with as many as can be hired, and fights until it is won or lost. They fight on when the character has fallen.</summary>
    public Duel Delve(eWorldType world, int dungeon, short difficulty)
    {
        var before = Level.Instance;
        Await(Global.PartyManager.RequestCreatePartyAsync(world, eWaitingRoomMode.Invite, dungeon, difficulty));
        Await(Global.PartyManager.RequestWaitingRoomPlayers());
        Global.NetworkDevice.GetPartyPrx().Value!.RequestReadyAsync();
        foreach (var helper in TBL.Mercenary.Mercenary.Array_.Where(helper => helper.GoesTo(DungeonInfo.Map_[dungeon], difficulty))) Await(Requests.AskParty(room => room.BuyMercenary(helper.ID), quiet: true));
        Await(Global.PartyManager.RequestWaitingRoomGameStartAsync());
        RunUntil(() => Level.Instance.Live() is { IsInBattle: true } place && place != before && IsThere);
        return Fight(() =>
        {
            var (battle, boss) = (Level.Instance.GetGameMgr<BattleGameManager>()!, default(Commander));
            FightUntil(() =>
            {
                boss = battle.EnemyBossCharacter ?? boss;
                return !battle || !battle.IsInBattle;
            });
            return Global.GameManager.IngameSetting.GameResult == eGameResult.GameResult_Win ? 0 : LeftOf(boss);
        });
    }

    private Duel Fight(Func<int> fight)
    {
        var (watch, begin, potions) = (Stopwatch.StartNew(), Clock.UnscaledTime, Potions);
        _least = Health;
        Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.AutoSkill;
        var left = fight();
        var seconds = watch.Elapsed.TotalSeconds;
        return new Duel((int)seconds, _least, left, potions - Potions, (int)(100 * (Clock.UnscaledTime - begin) / seconds));
    }

    private void FightUntil(Func<bool> isOver)
    {
        var watch = Stopwatch.StartNew();
        RunUntil(() =>
        {
            if (Own) _least = Math.Min(_least, Health);
            if (isOver()) return true;
            if (!Own) throw new InvalidOperationException($"The character is gone.\n{File.ReadAllText(Path.Combine(_data, "client", "log.txt"))}");
            return watch.Elapsed > s_longest;
        });
    }

    /// <summary>In hundredths of its health; whoever is out of sight has lost nothing.</summary>
    private static int LeftOf(Commander? foe) => foe ? (int)MathF.Ceiling(100f * foe.Battle.HealthPoint / foe.Battle.MaxHealthPoint) : 100;

    public void Dispose()
    {
        DataManager.FindClientInfoURL = null;
        _host.Dispose();
        _service.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    private void ComeIn()
    {
        Press("BtnStart");
        RunUntil(static () => Find("BtnEnter") || Find("BtnRight"));
        Press(Find("BtnEnter") ? "BtnEnter" : "BtnRight");
        RunUntil(static () => !Global.IsTransitionScene && Scenes.FindComponent<UICharacterSelectPage>());
        var cover = Scenes.FindComponent<UICharacterSelectPage>()!.Transform.Find("Cover")!.GetComponent<Image>()!;
        RunUntil(() => !cover.HitTarget);
        Press("BtnEnter");
        RunUntil(static () => Level.Instance.Live()?.BaseGameMgr && IsThere);
    }

    /// <summary>The strongest of those that it has, drunk when the program suggests it.</summary>
    private static void ChoosePotion()
    {
        var best = Array.FindLast(QuickPotion.Array_, static potion => RecordHost.Player.consume_inventory.Exists(stack => stack.item_id == potion.ItemID));
        if (best == null) return;
        PotionSetting.SetEquippedPotion(best.ItemID);
        Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)!.ChangePotionInfo(best.ItemID, PotionSetting.AutomaticUse);
    }

    private void Press(string button)
    {
        RunUntil(() => Find(button));
        Find(button)!.OnClick.Invoke();
    }

    private Commander Call(int monster, short level)
    {
        NetworkSceneId id = default;
        Await(Requests.Ask(channel => channel.CreateMonsterAsync(monster, level), reply =>
        {
            id = reply.out_monster.networkSceneID;
            Level.Instance.BaseGameMgr!.OnNetJoinPlayer(reply.out_monster);
        }, quiet: true));
        RunUntil(() => Global.ObjectManager.FindByNID<Commander>(id) != null);
        return Global.ObjectManager.FindByNID<Commander>(id)!;
    }

    private static Button? Find(string name) => Scenes.FindComponents<Button>().Find(button => button.Name == name);

    /// <summary>At the pace at which the game runs, since the service has a clock of its own.</summary>
    private void RunUntil(Func<bool> condition)
    {
        while (!condition()) _host.Run(1);
    }

    private void Await(Task task)
    {
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }
}
