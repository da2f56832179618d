/*
 * Checks how the Global root object starts, how it is replaced and how it passes on the frames.
 * Global does its start when it is added to an active object, so a root built here gets
 * AdjustManagerSetting and CaptchaManagerSetting beforehand. Whether the start went well is read
 * from the log, from Global.Instance and from callbacks counted over a few frames.
 */
namespace Game.Tests.Frame;

public class StartTests : GameHost
{
    [Fact]
    public void Missing_settings_are_added_in_the_order_of_their_managers()
    {
        // Each setting created on the way logs one line, whose first word is its name, so the
        // order of the lines is the order of creation.
        Assert.Equal(
            [
                "GameManagerSetting", "LogManagerSetting", "AssetBundleManagerSetting", "RecycleManagerSetting", "ResourceManagerSetting",
                "NetworkManagerSetting", "DataManagerSetting", "CharacterManagerSetting", "UIManagerSetting", "ChatManagerSetting",
                "sceneManagerSetting", "EventTriggerManagerSetting", "SoundManagerSetting", "LoginManagerSetting",
            ],
            Logged.Select(line => line.Text).Where(text => text.EndsWith(" component is automatically created")).Select(text => text.Split(' ')[0]));
    }

    [Fact]
    public void A_root_object_of_a_scene_opened_again_takes_the_older_ones_place()
    {
        var (older, managers) = (Global.Instance, Global.GameManager);
        var root = new SceneObject("Global");
        root.AddComponent<AdjustManagerSetting>();
        root.AddComponent<CaptchaManagerSetting>();
        var newer = root.AddComponent<Global>();
        // An engine object that has been destroyed counts as false, though the variable still
        // refers to it.
        Assert.False(older);
        Assert.Same(newer, Global.Instance);
        Assert.NotSame(managers, Global.GameManager);
        Assert.True(Global.IsMainThread);

        var frames = 0;
        Global.GameManager.AddUpdateAction("count", () => frames++);
        Frames(2);
        // Exactly one call per frame: the older root must no longer drive the new managers.
        Assert.Equal(2, frames);
    }

    [Fact]
    public void Without_a_setting_that_must_be_authored_nothing_starts()
    {
        new SceneObject("Global").AddComponent<Global>();
        Assert.False(Global.Instance.ActiveAndEnabled);
        // The exception does not reach the caller of AddComponent. It ends up in the log, and the
        // component stays disabled.
        Assert.Contains((LogKind.Exception, "InvalidOperationException: AdjustManagerSetting is null"), Logged);
    }

    [Fact]
    public void A_manager_that_fails_does_not_keep_the_others_from_their_turn()
    {
        var count = 0;
        // The failing action is added first, and the event of the time manager must still be
        // raised in the same frame.
        Global.GameManager.AddUpdateAction("fail", () => throw new InvalidOperationException());
        Global.TimeManager.Initialize();
        Global.TimeManager.OnUpdateEverySecond += () => count++;
        Frames(1);
        Assert.Equal(1, count);
    }

    [Fact]
    public void The_same_seed_gives_the_same_game()
    {
        Assert.Equal(Draw(), Draw());

        static int Draw()
        {
            var root = new SceneObject("Global");
            // Kept inactive until the seed is set, because the start reads it. Activating the root
            // then starts Global, and the first number drawn depends on seed 77 alone.
            root.SetActive(false);
            root.AddComponent<AdjustManagerSetting>();
            root.AddComponent<CaptchaManagerSetting>();
            var global = root.AddComponent<Global>();
            global.UseCustomRandomSeed = true;
            global.CustomRandomSeed = 77;
            root.SetActive(true);
            return Dice.Range(0, int.MaxValue);
        }
    }
}
