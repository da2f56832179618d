/*
 * Compiles a small content folder for the body tests out of four real files and some short ones
 * written here. The work is done by the initialiser of Folder, so it runs once and its result is
 * shared. s_real must stay above it, since static initialisers run in the order of the text.
 */
using Game.Tests.App;

namespace Game.Tests.World.Bodies;

/// <summary>A player of few shapes with clothes, arms and a glow, compiled once from the game's own skeleton.</summary>
internal static class BodyContent
{
    /// <summary>
    /// Climbs four folders from the test's output to reach the content; a different depth of output
    /// would make the reading below fail.
    /// </summary>
    private static readonly string s_real = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../../content"));

    /// <summary>
    /// The part names of the Tin model return in BodyHost's rows as Models/Tin_Shirt and the like,
    /// so both must be changed together.
    /// </summary>
    public static string Folder { get; } = CompiledContent.Compile(
    [
        .. new[] { "Prefabs/Actor.xml", "Models/Lanternreach.palette.xml", "Models/Character.material.xml", "Models/Skeletons/Person.skeleton.xml" }
            .Select(path => (path, File.ReadAllText(Path.Combine(s_real, path)))),
        ("Models/Tin.clips.xml", """<Clips><Clip name="Idle" length="1" loop="true"/></Clips>"""),
        ("Models/Tin.controller.xml", """<Controller clips="Models/Tin"><Layer name="Base"><State name="Idle"/></Layer></Controller>"""),
        ("Models/Tin.model.xml", """
            <Model separate="true">
              <Skeleton from="Person"/>
              <Part name="Head">
                <Ball joint="Head" size="0.3" color="skin"/>
                <Morph name="Narrow" joint="Head" reach="1" scale="0.5 1 1"/>
                <Morph name="Wide" joint="Head" reach="1" scale="1.5 1 1"/>
              </Part>
              <Part name="Shirt"><Ball joint="Spine1" size="0.4" color="navy"/></Part>
              <Part name="Coat"><Ball joint="Spine1" size="0.5" color="wine"/></Part>
              <Part name="Sword"><Ball joint="Right Grip" size="0.1" color="steel"/></Part>
              <Add to="parts"><CharacterPart/></Add>
            </Model>
            """),
        ("FXMotionBlur.material.xml", """<Material shader="Hidden/BlurAlphaBlendWithFX"/>"""),
        ("Models/Lantern.xml", """<o><MeshRenderer/></o>"""),
        ("Effects/Glow.xml", """<o><RecycleObject type="FxAsset"/></o>"""),
        ("Effects/Blaze.xml", """<o><RecycleObject type="FxAsset"/></o>"""),
        ("ScriptTable/English/Rules.txt", "rules"),
    ]);
}
