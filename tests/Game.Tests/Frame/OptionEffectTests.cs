/*
 * Runs the shipped program in a field and checks that effect quality changes the particles, that
 * the ambient sound plays in its own mixer group, and that both ways out of the settings page
 * answer a refusal. The steps share one session and build on each other: the page opened for the
 * refused deletion is used again to ask for another character.
 */
using static Game.EnvironmentSettingManager;

namespace Game.Tests.Frame;

/// <summary>What the settings do in the shipped fields.</summary>
public sealed class OptionEffectTests : ProgramHost
{
    public OptionEffectTests() : base("--zone", "1101") { }

    [Fact]
    public void Effects_surroundings_and_the_way_out_follow_the_settings()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
        // Each range ends one below the count of the next quality, which demands a strict rise.
        // The lower bound of 1 means that even the lowest quality must show something.
        Assert.InRange(CountParticles(quality: 0), 1, CountParticles(quality: 1) - 1);
        Assert.InRange(CountParticles(quality: 1), 1, CountParticles(quality: 2) - 1);
        var surroundings = Scenes.FindComponents<SoundObject>().Find(static sound => sound.audioMixerGroupType == AudioMixerGroupType.Ambient)!.GetComponent<AudioSource>()!;
        Assert.Equal(("Ambient", true), (surroundings.Group!.Name, surroundings.IsPlaying));

        var page = Global.UIManager.OpenUIScene<UIEnvironmentScene>()!;
        FramesUntil(() => page.OpenState == EUIOpenState.Opened);
        page.OnClick_LeaveGame();
        Press("BtnRight");
        // This service deletes no accounts, and the player plays on.
        FramesUntil(() => Shows("That did not work. Please try again."));
        Press("BtnLeft");
        AssertNothingCovers();
        // What was logged up to the refused deletion does not count; the check at the end covers
        // only what follows.
        Logged.Clear();

        // Who has just been hurt by somebody cannot leave for another character, and is told so where he sees it.
        typeof(CharacterBattle).GetProperty(nameof(CharacterBattle.RecentDamageTime))!.SetValue(Own.Battle, NetworkDevice.Now);
        // The refusal closes the settings page, so the message is looked for once the page is
        // gone.
        page.OnClick_ChangeCharacter();
        FramesUntil(() => !Scenes.FindComponent<UIEnvironmentScene>());
        Assert.True(Shows("Another player hit you just now: wait a few seconds."));
        AssertNothingWentWrong();
    }

    private static bool Shows(string text) => Scenes.FindComponents<Engine.UI.TextGraphic>().Exists(shown => shown.Text == text);

    /// <summary>Of paving that jumps.</summary>
    private static float CountParticles(int quality)
    {
        // Set before the effect is taken, since the count is read from that instance. Adding up
        // the burst maxima needs no emitted particles and so does not depend on time.
        Global.EnvironmentSettingManager.SetGraphicsQuality(GraphicsQuality.EffectQuality, quality);
        var effect = Global.RecycleManager.GetInstance("Effects/Varnoth/FX_Varnoth03", default, System.Numerics.Quaternion.Identity, null, activate: true)!;
        var count = effect.Owner.GetComponentsInChildren<Particles>().Sum(static particles => particles.Bursts.Sum(static burst => burst.Count.Max));
        effect.Destroy(true);
        return count;
    }
}
