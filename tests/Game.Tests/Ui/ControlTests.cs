/*
 * Drives the on-screen stick and the attack, dodge and skill buttons by moving and pressing the
 * mouse of a NullWindow. The constructor opens the field HUD and takes its control widget. Tests
 * aim with Point, Press and Release, each of which lets frames pass so that the input is
 * processed, and read the stick's offset or the events recorded by Listen. Places are measured
 * from the bottom left throughout.
 */
using System.Numerics;
using Engine.Backend.Null;

namespace Game.Tests.Ui;

/// <summary>The stick and the buttons of the page over a field, under a real pointer.</summary>
public sealed class ControlTests : UiHost
{
    /// <summary>Where the stick lies, from the bottom left.</summary>
    private static readonly Vector2 s_stick = new(126, 126);

    private readonly IngameControlWidget _controls;
    private readonly TouchStickWidget _stick;

    public ControlTests()
    {
        Manager.OpenHUD<UIHuntFieldHUD>();
        Manager.GetHUD()!.Init();
        Frames(2);
        _controls = Manager.GetHUD()!.GetIngameControlWidget()!;
        _stick = _controls.MovingStick!;
    }

    private NullWindow Window => (NullWindow)Host.Settings.Window;

    /// <summary>
    /// The first two offsets lie within reach and are kept whole. The third is 500 long and is cut
    /// to 51.84, with its direction unchanged.
    /// </summary>
    [Theory]
    [InlineData(30, 0, 30)]
    [InlineData(0, -40, 40)]
    [InlineData(300, 400, 51.84f)]
    public void The_knob_follows_the_pointer_as_far_as_it_reaches(float x, float y, float offset)
    {
        Press(s_stick);
        Point(s_stick + new Vector2(x, y));
        Assert.Equal(offset, _stick.StickOffset.Length(), 0.01f);
        Assert.Equal(MathF.Atan2(y, x), MathF.Atan2(_stick.StickOffset.Y, _stick.StickOffset.X), 0.001f);
        Release();
        Assert.Equal((Vector2.Zero, false), (_stick.StickOffset, _stick.IsPressingTouchStick));
    }

    [Fact]
    public void A_floating_stick_begins_under_the_pointer()
    {
        _stick.IsUsingFixedBase = false;
        // The press lands 50 away from the usual centre, yet the offset is 0 because the base
        // moves there; 20 further to the right then counts as 20.
        Press(s_stick + new Vector2(40, 30));
        Assert.Equal(0, _stick.StickOffset.Length(), 0.01f);
        Point(s_stick + new Vector2(60, 30));
        Assert.Equal(20, _stick.StickOffset.X, 0.01f);
    }

    [Fact]
    public void A_knob_at_the_edge_goes_on_pushing_and_lets_go_slowly()
    {
        _stick.MaxDragRad = 2;
        Press(s_stick);
        Point(new Vector2(10, s_stick.Y));
        var before = _stick.StickOffset.X;
        Frames(60);
        // The pointer rests during these 60 frames and the offset still grows by 150, which is 2.5
        // per frame.
        Assert.Equal(before - 150, _stick.StickOffset.X, 0.5f);
        Release();
        var left = _stick.StickOffset.X;
        // Letting go does not snap to zero in this mode. The offset returns by 100 in 30 frames,
        // so at most 55 remain, and the next 60 frames suffice to reach zero and stay there.
        Assert.InRange(left, -155, -140);
        Frames(30);
        Assert.Equal(left + 100, _stick.StickOffset.X, 0.5f);
        Frames(60);
        Assert.Equal(Vector2.Zero, _stick.StickOffset);
    }

    [Fact]
    public void A_character_attacks_while_the_button_is_held_and_dodges_when_it_is_let_go()
    {
        var heard = Listen();
        var attack = Show("Attack");
        var dodge = Show("Dodge");
        Press(attack);
        Assert.Equal(["attack"], heard);
        Release();
        Press(dodge);
        // The attack has ended twice for one press, and the dodge is not heard yet. Listeners
        // therefore have to bear an end without a beginning.
        Assert.Equal(["attack", "attack ends", "attack ends"], heard);
        Release();
        // The dodge fires on release, after its own end event.
        Assert.Equal(["dodge ends", "dodge"], heard[3..]);
    }

    [Fact]
    public void An_attack_ends_with_the_press_though_its_button_has_given_way_to_another()
    {
        var heard = Listen();
        Press(Show("Attack"));
        // Swaps the buttons while the pointer is down. The new one must not start an attack, and
        // the release must still end the old one exactly once.
        _controls.Transform.Find("Attack")!.Owner.SetActive(false);
        Show("TAttack");
        Assert.Equal(["attack"], heard);
        Release();
        Assert.Equal(["attack", "attack ends"], heard);
    }

    [Fact]
    public void A_skill_is_let_go_with_the_press_though_the_great_form_has_taken_its_button_away()
    {
        List<int> held = [];
        _controls.OnPressSkillButtonEvent += held.Add;
        // Remove takes the value, not the index, so the list empties only if the release reports
        // the same slot, 1, as the press.
        _controls.OnReleaseSkillButtonEvent += slot => held.Remove(slot);
        Press(Show("Skills/S2"));
        Assert.Equal([1], held);
        _controls.Transform.Find("Skills/S2")!.Owner.SetActive(false);
        Release();
        Assert.Empty(held);
    }

    [Fact]
    public void Nothing_stays_held_when_the_window_loses_the_keyboard()
    {
        Press(s_stick);
        Point(s_stick + new Vector2(40, 0));
        var heard = Listen();
        // The mouse button stays down; losing focus alone resets the stick and ends both actions,
        // even though neither button was pressed.
        Window.Focused = false;
        Frames(1);
        Assert.Equal(["attack ends", "dodge ends"], heard);
        Assert.Equal(Vector2.Zero, _stick.StickOffset);
    }

    [Fact]
    public void What_the_finger_still_lies_on_works_on_after_a_request()
    {
        Press(s_stick);
        Point(s_stick + new Vector2(40, 0));
        Request(() => Assert.Equal(Vector2.Zero, _stick.StickOffset));
        // The pointer never left the stick, so the offset of 40 comes back without a new press.
        Assert.Equal(40, _stick.StickOffset.X, 0.01f);
        Release();
        Request();
        // After a release there is nothing to resume, and the request leaves the stick at zero.
        Assert.Equal(Vector2.Zero, _stick.StickOffset);

        // Whoever falls lets go of it where nobody hears that, and touches other things afterwards.
        Press(s_stick);
        _controls.Owner.SetActive(false);
        Release();
        _controls.Owner.SetActive(true);
        Press(new Vector2(640, 400));
        Request();
        Assert.Equal(Vector2.Zero, _stick.StickOffset);
        Release();

        var heard = Listen();
        Press(Show("Attack"));
        Request();
        // The request ends both actions, and since the button is still held, the attack begins
        // again afterwards.
        Assert.Equal(["attack", "attack ends", "dodge ends", "attack"], heard);
        Release();
        Request();
        // With the button released, the ends come last and no new attack follows.
        Assert.Equal("dodge ends", heard[^1]);

        // Raises the communication progress and lowers it again; meanwhile runs in between, while
        // the controls are interrupted.
        void Request(Action? meanwhile = null)
        {
            Manager.OnNetworkCommunicationProgress(true, false);
            Frames(2);
            meanwhile?.Invoke();
            Manager.OnNetworkCommunicationProgress(false, false);
            Frames(2);
        }
    }

    [Fact]
    public void A_forbidden_attack_takes_no_taps_until_it_is_allowed_again()
    {
        var heard = Listen();
        var attack = Show("Attack");
        _controls.SetBanAttack(true);
        Press(attack);
        Release();
        // Not even an end is heard, so a forbidden tap leaves no trace at all.
        Assert.Empty(heard);
        _controls.SetBanAttack(false);
        Press(attack);
        Assert.Equal(["attack"], heard);
    }

    /// <summary>
    /// Records from this call on, so what happened earlier is missing from the list and its place
    /// in a test matters.
    /// </summary>
    private List<string> Listen()
    {
        var heard = new List<string>();
        _controls.OnPressAttackAButtonEvent += () => heard.Add("attack");
        _controls.OnReleaseAttackAButtonEvent += () => heard.Add("attack ends");
        _controls.OnPressDodgeButtonEvent += () => heard.Add("dodge");
        _controls.OnReleaseDodgeButtonEvent += () => heard.Add("dodge ends");
        return heard;
    }

    /// <summary>Shows a button and answers where it lies.</summary>
    private Vector2 Show(string name)
    {
        var button = _controls.Transform.Find(name)!;
        button.Owner.SetActive(true);
        // The position is read only after a frame, when the newly shown button has been laid out.
        Frames(1);
        return Engine.UI.Rect.ToScreen(button.Position, Manager.uiCamera);
    }

    private void Press(Vector2 place)
    {
        // The pointer arrives a frame before the button goes down, so the press meets whatever
        // already lies under it.
        Point(place);
        Window.Press(MouseButton.Left);
        Frames(1);
    }

    private void Release()
    {
        Window.Release(MouseButton.Left);
        Frames(1);
    }

    private void Point(Vector2 place)
    {
        // The window counts Y from the top: in one 720 high, a place at Y 126 becomes 594.
        Window.MousePosition = place with { Y = Window.Height - place.Y };
        Frames(1);
    }
}
