/*
 * Checks the pool that keeps released character models under a number and hands them out again.
 * Each test releases models under 7 and takes them back with LoadResource, which turns to the path
 * only when no model waits. A path without a body therefore shows that the pool is empty.
 */
using System.Numerics;

namespace Game.Tests.World;

public class ModelPoolTests : GameHost
{
    private static CharacterManager Pool => Global.CharacterManager;

    [Fact]
    public void A_model_serves_a_thousand_bodies_without_losing_a_part()
    {
        var model = Model("Torso", "Head", "Arm");
        for (var i = 0; i < 1000; i++)
        {
            // Scale and turn differ in each round, so the values checked at the end prove a reset.
            model.Transform.LocalScale = new Vector3(i + 2);
            model.Transform.EulerAngles = new Vector3(0, i, 0);
            Pool.ReleaseActorObject(7, model);
            // Releasing twice must not queue the model twice; the null at the end would otherwise
            // be a second entry.
            Pool.ReleaseActorObject(7, model);
            Assert.False(model.Active);
            Assert.Same(model, Pool.LoadResource(7, ""));
        }
        Assert.Equal(["Torso", "Head", "Arm"], model.Transform.Children.Select(part => part.Name));
        Assert.Equal((Vector3.One, Quaternion.Identity, true, Scenes.Active),
            (model.Transform.LocalScale, model.Transform.LocalRotation, model.Active, model.Scene));
        Assert.Null(Pool.LoadResource(7, "no such body"));
    }

    [Fact]
    public void The_longest_waiting_comes_first_and_the_lost_are_passed_over()
    {
        var models = new[] { Model(), Model(), Model() };
        foreach (var model in models) Pool.ReleaseActorObject(7, model);
        EngineObject.DestroyNow(models[0]);
        Assert.Same(models[1], Pool.LoadResource(7, ""));
        // Ending the level destroys the model still waiting, but not the one already handed out.
        Pool.OnLevelEnd();
        Assert.True(models[1] && models[2] == null);
        Assert.Null(Pool.LoadResource(7, "no such body"));
    }

    private static SceneObject Model(params string[] parts)
    {
        var model = new SceneObject("Model");
        foreach (var part in parts) _ = new SceneObject(part, model.Transform);
        return model;
    }
}
