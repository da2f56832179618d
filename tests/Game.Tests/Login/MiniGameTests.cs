/*
 * Drives a copy of the mini game frame by frame and checks its score, the moth's death and return,
 * the order of the columns and how far an imperfect player gets. Start switches the game on and
 * begins a run; in the last test a MothPilot presses the button itself. Moth and IsReady read the
 * game anew at each use, so a position to compare against must be kept in a local first.
 */
using System.Numerics;
using Engine.UI;
using Game.Tests.Ui;
using MiniGame;

namespace Game.Tests.Login;

/// <summary>The little game of the download page, as the player finds it.</summary>
public sealed class MiniGameTests : UiHost
{
    private readonly MiniGameManager _game;

    public MiniGameTests() => _game = Assets.Load<MiniGameManager>("Title/MiniGame/MiniGame")!.Copy();

    private Vector3 Moth => _game.Player.Transform.Position;

    private bool IsReady => !_game.IsPlaying && _game.Transform.Find("Screen/Area/BtnStart")!.Owner.Active;

    [Fact]
    public void Each_passage_counts_once_and_a_new_run_begins_at_nothing()
    {
        Start();
        var column = _game.Columns.All[0];
        for (var passage = 1; passage <= 2; passage++)
        {
            // Sets the column one unit ahead of the moth and level with it, so that it passes
            // within the sixty frames. The second round brings the same column back, and it must
            // count again: 100, then 200.
            column.Transform.Position = Moth + new Vector3(1, 0, 0);
            for (var frame = 0; frame < 60; frame++)
            {
                // Held in the middle of the passage.
                _game.Player.GetComponent<Body2D>()!.Velocity = Vector2.Zero;
                Frames(1);
            }
            Assert.Equal("Score: " + passage * 100, TextOf(_game, "Screen/Area/Score"));
        }
        Click(_game, "Screen/Area/BtnStop");
        Frames(5);
        // Stopping keeps the score on show; the next start sets it to nothing.
        Assert.Equal("Score: 200", TextOf(_game, "Screen/Area/Score"));
        FramesUntil(() => IsReady);
        Click(_game, "Screen/Area/BtnStart");
        Assert.Equal("Score: 0", TextOf(_game, "Screen/Area/Score"));
    }

    [Fact]
    public void A_moth_that_is_left_alone_falls_and_comes_back()
    {
        Start();
        var origin = Moth;
        FramesUntil(() => _game.Player.IsDead);
        Assert.False(_game.IsPlaying);
        // A jump after death must not save the moth, which still has to sink more than 8 units.
        _game.PlayerJump();
        Frames(60);
        Assert.True(Moth.Y < origin.Y - 8, "It falls through the ground.");
        FramesUntil(() => IsReady);
        Assert.Equal((origin, false), (Moth, _game.Player.IsDead));
    }

    [Fact]
    public void Hidden_while_it_dies_it_is_ready_when_it_is_shown_again()
    {
        Start();
        var origin = Moth;
        FramesUntil(() => _game.Player.IsDead);
        _game.SetOn(false);
        Frames(300);
        _game.SetOn(true);
        Assert.True(IsReady);
        Assert.Equal(origin, Moth);
        // Thirty further frames would show a fall that was only put off while the game was hidden.
        Frames(30);
        Assert.Equal(origin, Moth);
    }

    [Fact]
    public void Columns_come_again_in_their_order()
    {
        Start();
        var pilot = _game.Owner.AddComponent<MothPilot>();
        (pilot.Reaction, pilot.Mistake) = (0.02f, 0);
        var (columns, order, seen) = (_game.Columns.All, new List<int>(), new bool[_game.Columns.All.Count]);
        for (var frame = 0; frame < 60 * 16; frame++)
        {
            Frames(1);
            for (var i = 0; i < columns.Count; i++)
            {
                var isNew = columns[i].Transform.Position.X > 9;
                if (isNew && !seen[i]) order.Add(i);
                // Remembers the side from the last frame, so a column that stays beyond 9 for many
                // frames is noted once, when it arrives there.
                seen[i] = isNew;
            }
        }
        Assert.Equal([0, 1, 2, 3, 4, 0, 1], order.Take(7));
    }

    /// <summary>Somebody who taps late and imprecisely should get somewhere, but not for ever.</summary>
    [Fact]
    public void A_person_gets_through_some_passages()
    {
        // The pilot draws its mistakes from Dice, so a fixed seed makes the runs repeatable.
        Dice.Seed(11);
        _game.SetOn(true);
        _game.Owner.AddComponent<MothPilot>();
        var (scores, best) = (new List<int>(), 0);
        for (var frame = 0; frame < 60 * 300; frame++)
        {
            Frames(1);
            if (_game.IsPlaying) best = _game.TotalScore;
            else if (_game.Player.IsDead && best >= 0)
            {
                scores.Add(best / 100);
                // Marks the run as noted, since the moth stays dead for several frames; the next
                // run overwrites it with its score.
                best = -1;
            }
        }
        scores.Sort();
        // Takes the median, so a single lucky or poor run does not decide.
        Assert.InRange(scores[scores.Count / 2], 3, 25);
    }

    private void Start()
    {
        _game.SetOn(true);
        Click(_game, "Screen/Area/BtnStart");
        Assert.True(_game.IsPlaying);
    }
}
