/*
 * Fills the HUD of a hunting field with everything it can show at once, though nobody fights.
 * Brawl.Build prepares the camera, tables, HUD and ground, enters one player and seven monsters,
 * and hands the monsters to a Brawler on the player. From there Brawler drives the page: OnStarted
 * sets the target, gauges, skill buttons and buffs once, and OnFrame runs the cooldowns and makes
 * up a round of numbers and health values every 0.35 seconds. Brawler picks monsters by fixed
 * places in Crowd, so their number and order matter.
 */
using System.Numerics;
using Engine;
using Gallery.Bodies;
using Gallery.Physics;
using Game;
using Game.Tests.World.Commanders;
using Maths;
using MultiGame;
using TBL.GameModeTable;

namespace Gallery.World;

[Exhibit("brawl", "The page over a fight, as full as it gets: numbers in a crowd, a target, skills that cool down, buffs")]
internal static class Brawl
{
    private const int TideCrab = 2001, Elite = 2004;

    public static void Build(Stage stage)
    {
        stage.Camera.Owner.AddComponent<QXCameraMan>();
        Troupe.Gather();
        Global.DataManager.Language = Enum.Parse<DeviceLanguage>(Options.Language);
        Townsfolk.Finish(Meadow.ReadTables());
        Global.UIManager.InitLogin();
        var meadow = new Meadow(eWorldType.HuntingField);
        Global.GameManager.IngameSetting.TblGameMode = GameMode.Map_[2];
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        MotorCourse.Solid(new(0, -0.5f, 0), new(60, 1, 60), new Color(0.5f, 0.62f, 0.4f), new Material("Lit"), Vector3.Zero, (int)eObjectLayer.Ground);
        var own = meadow.EnterOwn(eCharacterClassType.Varnoth);
        var crowd = new List<Monster>();
        for (var i = 0; i < 7; i++)
        {
            // The seven stand on an arc of radius 3.2, 0.4 radians apart: i = 0 gives -1.2 radians
            // and about (-2.98, 0, 1.16), while i = 3 gives (0, 0, 3.2), the place of the Elite.
            var (sin, cos) = MathF.SinCos((i - 3) * 0.4f);
            crowd.Add(meadow.Enter<Monster>(meadow.MonsterOf(i == 3 ? Elite : TideCrab, new Vector3(sin * 3.2f, 0, cos * 3.2f), 180)));
        }
        Global.UIManager.hud!.Init();
        Global.UIManager.hud.OnGameStart();
        // OnStarted indexes Crowd, which is empty by default, so it must not run before this
        // assignment is done.
        own.Owner.AddComponent<Brawler>().Crowd = crowd;
    }
}

/// <summary>Shows what blows would show, without any fight.</summary>
internal sealed partial class Brawler : Component
{
    private Player _player = null!;
    private float _wait;
    private int _blows;

    public List<Monster> Crowd { get; set; } = [];

    protected override void OnStarted()
    {
        _player = GetComponent<Player>()!;
        _player.SetTargetCharacter(Crowd[3], lookAt: false, attachedFx: true);
        foreach (var monster in Crowd) monster.ShowHpGaugeUI(true);
        FillButtons();
        Enjoy(104, 8, 40);
        Enjoy(7, 1, 300);
        Enjoy(1, 1, 3);
    }

    protected override void OnFrame()
    {
        // Cooldowns run on each frame, ahead of the return below, and stop at zero; the blows wait
        // for their interval.
        foreach (var skill in _player.Battle.skills) skill.RemainCoolTime = MathF.Max(0, skill.RemainCoolTime - Clock.Delta);
        if ((_wait -= Clock.Delta) > 0) return;
        _wait = 0.35f;
        _blows++;
        // The wait and the count have moved on by now, so a blow that finds no text manager is
        // dropped and not made up for.
        if (Global.GameManager.IngameSetting.TextEffectManager.Live() is not { } texts) return;
        for (var i = 0; i < Crowd.Count; i++)
        {
            // The term i * 37 % 60 scatters the amounts over the crowd (0, 37, 14, 51, 28, 5, 42)
            // and the blow adds 0 to 8, so they lie between 90 and 149. The flag wanders: blow 1
            // sets it for i = 4, blow 2 for i = 3.
            texts.AddNormalDamageText(_player, Crowd[i], (_blows + i) % 5 == 0, 90 + i * 37 % 60 + _blows % 9);
            // Nine tenths at blow 1, two tenths at blow 8, full again at blow 9: the share never
            // reaches zero.
            Crowd[i].Battle.HealthPoint = Crowd[i].Battle.MaxHealthPoint * (10 - _blows % 9) / 10;
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.PlayerChangeComboCount);
        }
        texts.AddNormalDamageText(Crowd[0], _player, false, 41 + _blows);
        if (_blows % 3 == 0) texts.AddPropertyDamageText(_player, Crowd[2], 23, 0, 17);
        if (_blows % 4 == 0) texts.AddAttackEvasionText(Crowd[5]);
        if (_blows % 4 == 2) texts.AddCrowdControlResistance(Crowd[1], true);
        if (_blows % 5 == 0) texts.AddHealText(null, _player, 120);
        _player.Battle.HealthPoint = _player.Battle.MaxHealthPoint * (12 - _blows % 12) / 12;
    }

    private void FillButtons()
    {
        List<Skill> skills = [];
        foreach (var id in (int[])[101, 104, 201, 205, 505]) skills.Add(SkillOf(id));
        // The player and the HUD get the same Skill objects, so the cooldowns set below, by place
        // in the list, and counted down in OnFrame reach both. The one with 0.9 seconds left runs
        // out soon after the start, the one with 14 goes on.
        _player.Battle.skills.AddRange(skills);
        (skills[1].RemainCoolTime, skills[1].coolTime) = (14, 18);
        (skills[3].RemainCoolTime, skills[3].coolTime) = (0.9f, 6);
        Global.UIManager.hud!.GetIngameControlWidget()!.ChangeSkillButtons(skills, eCharacterPostureType.None, false);
    }

    /// <summary>
    /// The id must be in both skill tables, and _player must be set before, since the action task
    /// is applied to it.
    /// </summary>
    private Skill SkillOf(int id)
    {
        var row = TBL.Skill.SkillInfo.Map_[id];
        var skill = new Skill();
        skill.Info._tblPlayerSkill = TBL.PlayerSkill.Skill.Map_[id];
        skill.Info.skillIcon = Global.UIManager.GetIconSprite(row.skillIconResourcePath, true);
        skill.ApplyActionTask(_player);
        return skill;
    }

    /// <summary>
    /// The duration is kept twice, as a point in time for the icon's info and as seconds left on
    /// the Buff. The HUD must be open, because its buff widget is looked up without a check.
    /// </summary>
    private void Enjoy(int id, int stacks, int seconds)
    {
        var row = TBL.Buff.BuffInfo.Map_[id];
        var info = new BuffInfo
        {
            TableIDX = id,
            buffName = UIExtension.TextExtension.GetText(row.buffNameID),
            buffIcon = Global.UIManager.GetIconSprite(row.buffIconResourcePath, true),
            endTime = NetworkDevice.Now.AddSeconds(seconds),
        };
        _player.Battle.BuffList.Add(new(info, new Buff { stackCount = stacks, remainTime = seconds }));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateBuffIcon, _player);
        Global.UIManager.FindChildHUD<UIBuffIconWidget>(eHUDName.BuffIcon)!.SetNewBuff(info);
    }
}
