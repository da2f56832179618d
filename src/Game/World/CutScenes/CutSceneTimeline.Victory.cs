/*
 * Plays the victory as one coroutine in two pictures, each prepared behind a black screen. First
 * the boss is put on its anchor and falls in slow motion while everybody else is hidden; then the
 * winners stand on their places and cheer while all but players are hidden. PlaceWinners pairs
 * winners and places once, before the first picture, and the second uses the same list. TakeOver
 * comes before Put and the triggers, so that older impulses do not interfere. The cameras come
 * from CutSceneCamera, which rests the world's camera meanwhile.
 */
using System.Collections;
using MultiGame;

namespace Game;

// How a victory is shown: the boss falls, then the winners stand in their places.
public sealed partial class CutSceneTimeline
{
    private const int Places = 8;
    /// <summary>
    /// Blink is added to each wait for the dark, so that the picture changes only after the fade is
    /// through: a fade of 0.3 is waited for 0.5 seconds.
    /// </summary>
    private const float Blink = 0.2f, SlowFall = 0.5f;

    private static CutSceneAnchorSetting? Anchors => Level.Instance.Live()?.CutSceneAnchorSetting;

    /// <summary>Whether the level has a place for everything that it takes.</summary>
    public static bool IsResultCutSceneEnable() => Anchors is { bossAniTime: > 0, playerAniTime: > 0, fadeInOutTime: > 0 } anchors
        && anchors.resultBoss && anchors.resultBossCamera && anchors.resultPlayerCamera
        && anchors.resultPlayers.Length == Places && Array.TrueForAll(anchors.resultPlayers, static place => place);

    public static IEnumerator DefaultGameResultWinCutScene(List<GameResultStat> resultStatList)
    {
        if (Anchors is not { } anchors || Level.Instance.Live() is not { BaseGameMgr: { } game } level) yield break;
        game.IsChannelLoadingComplete = false;
        var curtain = FadeInOut.current;
        var fade = anchors.fadeInOutTime;
        var screens = Global.UIManager.GetUICamera();
        var boss = level.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy)?.Find(static enemy => enemy && enemy.IsBoss);
        if (screens) screens.Enabled = false;
        curtain.FadeOut(fade);
        yield return Wait.Seconds(fade + Blink);

        foreach (var ally in level.CommanderMgr.Live()?.GetContainer(EPlayerKind.Our) ?? [])
            if (ally is Player player && player.GetTransformState()) player.GuardianEndTransform();
        if (boss) Fell(boss, anchors.resultBoss.Live());
        var bossCamera = MakeCamera(anchors.resultBossCamera, isBlurred: true);
        var winners = PlaceWinners(resultStatList, anchors.resultPlayers);
        foreach (var (winner, _) in winners) TakeOver(winner);

        curtain.FadeIn(fade);
        Clock.TimeScale = SlowFall;
        // Clock.Delta follows the time scale, so at half speed a bossAniTime of 3 lasts about 6
        // real seconds.
        for (var left = anchors.bossAniTime; left > 0; left -= Clock.Delta)
        {
            // Repeated every frame, so that nothing that moves the boss, such as its own fall,
            // carries it out of the picture.
            if (boss) Put(boss, anchors.resultBoss.Live());
            ShowCommanders(false, true, false);
            yield return null;
        }
        Clock.TimeScale = 1;
        curtain.FadeOut(fade);
        for (var left = fade + Blink; left > 0; left -= Clock.Delta)
        {
            ShowCommanders(false, true, false);
            yield return null;
        }

        // Switching this camera off wakes the world's camera. The next one then finds it awake,
        // sends it to rest itself, and so knows to wake it when it goes.
        bossCamera.Live()?.Owner.SetActive(false);
        MakeCamera(anchors.resultPlayerCamera, isBlurred: false);
        foreach (var (winner, place) in winners)
        {
            Put(winner, place);
            if (winner.Anim?.BaseAnimator.Live() is { } animator) animator.SetTrigger(CharacterAnimatorHash.Victory);
        }
        curtain.FadeIn(fade);
        // Showing works only for everybody at once. The loop below hides all but the players
        // before the first yield, so the others are not seen in between.
        ShowAllCommanders(true);
        for (var left = anchors.playerAniTime; left > 0; left -= Clock.Delta)
        {
            ShowCommanders(false, false, true);
            yield return null;
        }
        if (screens) screens.Enabled = true;
        yield return null;
    }

    /// <summary>In the order of the result.</summary>
    private static List<(Commander Winner, SceneObject Place)> PlaceWinners(List<GameResultStat> stats, SceneObject?[] places)
    {
        var winners = new List<(Commander, SceneObject)>();
        // The index after sorting by rank is the place. Whoever is missing leaves a gap and nobody
        // moves up: if the second of three has left, the third still gets places[2].
        foreach (var (index, stat) in stats.OrderBy(static stat => stat.rank).Take(places.Length).Index())
            if (places[index].Live() is { } place && Global.ObjectManager.FindByNID<Commander>(stat.networkSceneId).Live() is { } winner) winners.Add((winner, place));
        return winners;
    }

    private static void Fell(Commander boss, SceneObject? place)
    {
        TakeOver(boss);
        Put(boss, place);
        if (boss.Anim?.BaseAnimator.Live() is { } animator) animator.SetTrigger(CharacterAnimatorHash.Die);
    }

    /// <summary>Nobody else moves the character any more, and it forgets what it was about to do.</summary>
    private static void TakeOver(Commander character)
    {
        character.Stat.HasAuthority = true;
        if (character.Anim?.BaseAnimator.Live() is not { } animator) return;
        animator.ResetTrigger(CharacterAnimatorHash.Dodge);
        animator.ResetTrigger(CharacterAnimatorHash.DodgeBack);
        animator.ResetTrigger(CharacterAnimatorHash.Trigger_Damage);
    }

    private static void Put(Commander character, SceneObject? place)
    {
        if (place == null) return;
        character.SetPosition(place.Transform.Position);
        character.SetEulerAngles(place.Transform.EulerAngles);
    }

    private static Camera? MakeCamera(SceneObject? place, bool isBlurred)
    {
        if (!place) return null;
        var camera = CutSceneCamera.Make("ResultCamera", place.Transform);
        // Must follow Make, because CutSceneCamera switches the radial blur off when it copies the
        // world's effects.
        if (isBlurred) camera.GetComponent<HDROutput>()?.RadialBlurEffect(0, 1.5f, 0, 1);
        return camera;
    }
}
