using System.Diagnostics;
using System.Numerics;
using DB;
using Engine;
using Engine.UI;
using Gallery;
using Game;
using MultiGame;
using Service.Tests;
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

    public Champion(eCharacterClassType type, int quest, int field, Vector3 place)
    {
        _service = new ServiceProcess(_data, "--content", Options.Content, "--quest", $"{quest}");
        DispatchLoop.Run(() => MakeCharacter(type, field, place));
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

    private static Player? Own => Level.Instance.Live()?.CommanderMgr.Live()?.m_spPlayer.Live();

    /// <summary>In hundredths of all that it can have.</summary>
    private static int Health => Own is { Battle: var body } ? 100 * (int)body.HealthPoint / Math.Max(1, (int)body.MaxHealthPoint) : 0;

    private static int Potions => RecordHost.Player.consume_inventory.Where(static stack => Array.Exists(QuickPotion.Array_, potion => potion.ItemID == stack.item_id)).Sum(static stack => stack.count);

    /// <summary>Fights whoever is called, one after the other, until one side has fallen.</summary>
    public Duel Meet(int monster, short level, int count)
    {
        var (watch, begin, potions, least, left) = (Stopwatch.StartNew(), Clock.UnscaledTime, Potions, Health, 0);
        Global.GameManager.IngameSetting.AutoBattleMode = eAutoModeType.AutoSkill;
        for (; count > 0 && left == 0; count--)
        {
            var foe = Call(monster, level);
            RunUntil(() =>
            {
                least = Math.Min(least, Health);
                return least <= 0 || watch.Elapsed > s_longest || !foe || foe.Battle.IsDeathState;
            });
            if (foe) left = (int)MathF.Ceiling(100f * foe.Battle.HealthPoint / foe.Battle.MaxHealthPoint);
        }
        var seconds = watch.Elapsed.TotalSeconds;
        return new Duel((int)seconds, least, left, potions - Potions, (int)(100 * (Clock.UnscaledTime - begin) / seconds));
    }

    public void Dispose()
    {
        DataManager.FindClientInfoURL = null;
        _host.Dispose();
        _service.Dispose();
        Directory.Delete(_data, recursive: true);
    }

    private async Task MakeCharacter(eCharacterClassType type, int field, Vector3 place)
    {
        using var player = await TestClient.Play(_service, Account, type);
        await player.Enter(field);
        player.Field.Transform(new TransformInfo(player.Me.networkSceneID, place, -Vector3.UnitZ, 0));
        // Moves are kept with the rest when the character leaves.
        await Task.Delay(500);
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
        RunUntil(static () => Level.Instance.Live() is { IsInBattle: true } && Own && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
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

    private T Await<T>(Task<T> task)
    {
        RunUntil(() => task.IsCompleted);
        return task.Result;
    }
}
