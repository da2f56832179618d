/*
 * Compiles small models, clips and parts and checks the outcome, mostly by loading it in a host as
 * a game would. The constructor writes the palette, skeleton and material that the tests share,
 * and each test adds its own model before compiling. Covered are mistakes in the source, walking
 * without sliding, events of movements, simpler forms of meshes, scaled parts and ground tiles.
 * DistanceTo measures how far a point lies from a mesh, for the test of simpler forms.
 */
using System.Numerics;
using Engine;
using Maths;

namespace ContentCompiler.Tests.Models;

public sealed class ModelTests : ContentFolders
{
    /// <summary>
    /// Counted four folders up from where the tests run, so it holds only while the output folder
    /// keeps its depth.
    /// </summary>
    private static readonly string s_real = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../../content/Models"));

    /// <summary>
    /// The skeleton is the real one, so that the joints named in the tests are those that models
    /// use. The palette has red alone, so any other colour is a mistake.
    /// </summary>
    public ModelTests()
    {
        Put("Models/Lanternreach.palette.xml", """<Palette><Color name="red" rgb="#FF0000"/></Palette>""");
        Put("Models/Skeletons/Person.skeleton.xml", File.ReadAllText(Path.Combine(s_real, "Skeletons/Person.skeleton.xml")));
        Put("Models/Character.material.xml", """<Material shader="Quillmoth/Character"/>""");
    }

    /// <summary>
    /// Each shape holds a single mistake, and the second value is the word that the message must
    /// name.
    /// </summary>
    [Theory]
    [InlineData("""<Ball bone="Tail" color="red"/>""", "Tail")]
    [InlineData("""<Ball joint="Left Wing" color="red"/>""", "Left Wing")]
    [InlineData("""<Limb along="Left Arm, Left Fin" rings="0 1; 1 1" color="red"/>""", "Left Fin")]
    [InlineData("""<Ball bone="Head" color="mauve"/>""", "mauve")]
    [InlineData("""<Ball bone="Head" color="red" szie="1"/>""", "szie")]
    [InlineData("""<Ball bone="Head" color="red" size="1 big 1"/>""", "big")]
    [InlineData("""<Blob bone="Head" color="red"/>""", "Blob")]
    public void MistakesInAPartAreToldWithTheirLine(string shape, string named)
    {
        Put("Models/Odd.model.xml", $"""
            <Model>
              <Skeleton from="Person"/>
              <Part name="Body">
                {shape}
              </Part>
            </Model>
            """);
        var problem = Assert.Single(Compile());
        Assert.Equal(("Models/Odd.model.xml", 4, true), (problem.File, problem.Line, problem.IsError));
        Assert.Contains(named, problem.Message);
        // An error must leave no template behind that a game could load half made.
        Assert.False(File.Exists(Compiled("models/odd.template")));
    }

    /// <summary>
    /// Lets a body walk for 180 frames and measures how far its foot moves along the ground while
    /// it should stand still.
    /// </summary>
    [Fact]
    public void AFootStaysWhereItSteppedWhileTheBodyWalksOn()
    {
        Put("Models/Walker.clips.xml", """
            <Clips><Clip name="Walk" length="1" loop="true"><Steps speed="1.5" ground="0.6"/></Clip></Clips>
            """);
        Put("Models/Walker.controller.xml", """
            <Controller clips="Models/Walker"><Layer name="Base"><State name="Walk"/></Layer></Controller>
            """);
        // Legs of another length take longer steps, and still do not slide.
        Put("Models/Walker.model.xml", """
            <Model controller="Models/Walker">
              <Skeleton from="Person" legs="1 1.3 1"/>
              <Part name="Body"><Ball joint="Left Foot" size="0.1" color="red"/></Part>
            </Model>
            """);
        Assert.Empty(Compile());

        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var body = Assets.Load<SceneObject>("Models/Walker")!.Copy();
        // The movement has to carry the body itself forward; otherwise the distance walked could
        // not be read from its position.
        body.GetComponent<Animator>()!.UsesRootMotion = true;
        // In the compiled body the joint "Left Foot" has a longer name, with "Bip001" before it.
        var foot = body.Transform.FindBelow("Bip001 Left Foot")!;
        var (stood, slid) = (0, 0f);
        var last = Vector3.Zero;
        for (var frame = 0; frame < 180; frame++)
        {
            host.Tick();
            // The ankle is at its lowest while the whole sole lies on the ground.
            if (frame > 0 && MathF.Max(last.Y, foot.Position.Y) < 0.09f * 1.3f + 0.003f)
            {
                // Both this frame and the last must be below 0.09 × 1.3 + 0.003 = 0.12, so frames
                // where the foot lands or lifts do not count. What it then moves in z is sliding.
                stood++;
                slid = MathF.Max(slid, MathF.Abs(foot.Position.Z - last.Z));
            }
            last = foot.Position;
        }
        // Legs 1.3 times as long walk 1.3 times as fast: 1.5 × 1.3 × 3 seconds is 5.85, with 60
        // frames to the second.
        Assert.Equal(1.5f * 1.3f * 3, body.Transform.Position.Z, 0.1f);
        // Without this, a foot that never came down would pass as one that never slid. The upper
        // bound makes sure that it was lifted too.
        Assert.InRange(stood, 40, 120);
        // The body moves about 0.0325 in a frame, so a foot that was merely carried along would be
        // far over this bound.
        Assert.True(slid < 0.006f, $"slid {slid} in one frame");
    }

    /// <summary>
    /// The events of a clip file end up in one table: steps that follow from the walk, sounds,
    /// calls and cries. A cry is joined to the voice of the file, so "Gull" and "Hurt" name the
    /// sound GullHurt.
    /// </summary>
    [Fact]
    public void MovementsTellWhatHappensDuringThem()
    {
        // The sounds have to exist, since an event that names a missing one is an error.
        Put("Sounds/Swing.xml", """<o name="Swing"/>""");
        Put("Sounds/Voices/GullHurt.xml", """<o name="GullHurt"/>""");
        Put("Models/Fighter.clips.xml", """
            <Clips pace="0.5" voice="Gull">
              <Clip name="Walk" length="1" loop="true"><Steps speed="1.5" ground="0.6"/></Clip>
              <Clip name="Blow" length="1">
                <Event at="0.25" sound="Sounds/Swing" on="RightHand" pos="0 0 1" follows="true"/>
                <Event at="0.5" call="CameraShakeTimePower,y,0.3"/>
                <Event at="0.75" cry="Hurt"/>
              </Clip>
            </Clips>
            """);
        Assert.Empty(Compile());

        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var events = Assets.Load<Game.ActorAniEventTable>("Models/Fighter/Events")!.aniEvents;
        // At half the pace everything takes twice as long.
        Assert.Equal(
            [("Walk", 0, "FootStep"), ("Walk", 1, "FootStep"), ("Blow", 0.5f, ""), ("Blow", 1, "CameraShakeTimePower,y,0.3"), ("Blow", 1.5f, "")],
            events.Select(one => (one.animationName, one.eventTime, one.eventFuctionParameter)));
        Assert.Equal(("Swing", "RightHand", Vector3.UnitZ, true),
            (events[2].eventObject!.Name, events[2].parentTransformPath, events[2].localPosition, events[2].isPersistentParent));
        Assert.Equal("GullHurt", events[4].eventObject!.Name);
        // The numbers of events must differ across the whole table, not just within one clip.
        Assert.Equal(events.Count, events.DistinctBy(one => one.eventID).Count());
    }

    [Fact]
    public void AnEventNeedsASoundThatExists()
    {
        Put("Models/Fighter.clips.xml", """
            <Clips>
              <Clip name="Blow"><Event at="0.25" sound="Sounds/Whisper"/></Clip>
            </Clips>
            """);
        var problem = Assert.Single(Compile());
        Assert.Equal(("Models/Fighter.clips.xml", 2), (problem.File, problem.Line));
        Assert.Contains("Sounds/Whisper", problem.Message);
    }

    /// <summary>
    /// Follows the chain of ever coarser meshes and checks that each has fewer triangles and stays
    /// as close to the real surface as its Error promises.
    /// </summary>
    [Fact]
    public void TheSimplerFormsOfAThingLieWhereItsSurfaceIs()
    {
        Put("Models/Painted.material.xml", """<Material shader="Lit"/>""");
        // The 25 plates are 0.6 wide and 0.7 apart, so narrow gaps lie between them, and they sink
        // 0.03 into the slab. The ball hovers apart from both. Flat, round and small shapes thus
        // have to be simplified together.
        Put("Models/Well.model.xml", """
            <Model>
              <Part name="Shape">
                <Box size="4 0.2 4" bevel="0.02" color="red"/>
                <Repeat count="5 1 5" step="0.7 0 0.7" at="-1.4 0.12 -1.4"><Box size="0.6 0.1 0.6" bevel="0.03" color="red"/></Repeat>
                <Ball at="0 1.5 0" size="1.6" rows="12" sides="16" color="red"/>
              </Part>
            </Model>
            """);
        Assert.Empty(Compile());

        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var real = Assets.Load<Mesh>("Models/Well_Shape")!;
        var finer = real;
        // The step sets finer to the form just checked before moving on, so each form is compared
        // with the one before it.
        for (var form = real.Coarser; form != null; finer = form, form = form.Coarser)
        {
            Assert.True(form.Error > finer.Error);
            Assert.True(form.Triangles[0].Length < finer.Triangles[0].Length * 0.8f);
            // Measured from each real vertex to the simpler surface, so a part that was dropped
            // altogether shows as a large distance.
            var furthest = real.Vertices.Max(point => DistanceTo(form, point));
            Assert.True(furthest < form.Error * 1.5f, $"{furthest} beside the surface, where {form.Error} are promised");
        }
        // With no coarser form the loop would have checked nothing.
        Assert.NotSame(real, finer);
    }

    /// <summary>
    /// A simpler form must bend and morph like the real mesh, so its vertices have to carry the
    /// same bone weights and the same offsets.
    /// </summary>
    [Fact]
    public void TheSimplerFormsOfABodyMoveAsItDoes()
    {
        Put("Models/Snail.model.xml", """
            <Model>
              <Skeleton from="Person"/>
              <Part name="Body">
                <Ball joint="Head" size="0.6" rows="12" sides="16" color="red"/>
                <Morph name="Nose" joint="Head" at="0 0 0.3" reach="0.2" move="0 0 0.1"/>
              </Part>
            </Model>
            """);
        Assert.Empty(Compile());
        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var real = Assets.Load<Mesh>("Models/Snail_Body")!;
        var form = real.Coarser!;
        for (var i = 0; i < form.Vertices.Length; i++)
        {
            // Exact equality is meant: simpler forms keep real vertices and do not move them. A
            // vertex that is not found gives -1, and the next line then fails.
            var same = Array.IndexOf(real.Vertices, form.Vertices[i]);
            Assert.Equal(real.BoneWeights[same], form.BoneWeights[i]);
            Assert.Equal(real.BlendShapes[0].Offsets[same], form.BlendShapes[0].Offsets[i]);
        }
    }

    /// <summary>Clothes of a stout body fit over each other, whatever they are made of.</summary>
    [Fact]
    public void AScaledPartIsThickerAroundTheSameJoints()
    {
        // The shirt is 0.2 and 0.1 thick at each ring, the same along the whole limb, so its width
        // and depth show the scale directly.
        Put("Models/Parts/Clothes.parts.xml", """
            <Parts><Part name="Shirt"><Limb along="Pelvis, Spine, Spine1, Neck" sides="8" rings="0 0.2 0.1; 0.5 0.2 0.1; 1 0.2 0.1" color="red"/></Part></Parts>
            """);
        foreach (var (name, scale) in new[] { ("Slim", "1"), ("Stout", "1.5 1 2") })
            Put($"Models/{name}.model.xml", $"""<Model><Skeleton from="Person"/><Part name="Body"><Use part="Clothes#Shirt" scale="{scale}"/></Part></Model>""");
        Assert.Empty(Compile());
        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var (slim, stout) = (SizeOf("Slim"), SizeOf("Stout"));
        // The scale 1.5 1 2 widens x and z around the joints. The height stays, because the joints
        // the limb runs along are not moved.
        Assert.Equal(slim.X * 1.5f, stout.X, 0.01f);
        Assert.Equal(slim.Y, stout.Y, 0.03f);
        Assert.Equal(slim.Z * 2, stout.Z, 0.03f);

        static Vector3 SizeOf(string name) => Bounds.Around(Assets.Load<Mesh>($"Models/{name}_Body")!.Vertices).Size;
    }

    /// <summary>
    /// Goes through all triangles and keeps the least distance. It is slow but simple, so it can
    /// serve as the measure for the simplifier.
    /// </summary>
    private static float DistanceTo(Mesh mesh, Vector3 point)
    {
        var least = float.MaxValue;
        var corners = mesh.Triangles[0];
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (mesh.Vertices[corners[i]], mesh.Vertices[corners[i + 1]], mesh.Vertices[corners[i + 2]]);
            var normal = Vector3.Normalize(Vector3.Cross(b - a, c - a));
            // The point is dropped straight onto the plane of the triangle. With corners 0 0 0, 0
            // 0 1 and 1 0 0, the point 0.25 2 0.25 lands on 0.25 0 0.25, which is inside, so the
            // distance is 2.
            var above = point - normal * Vector3.Dot(point - a, normal);
            // When the foot of that line lies outside, the nearest place is on an edge. The sides
            // are judged against the triangle's own normal, so the order of its corners does not
            // matter.
            var isInside = Inside(a, b) && Inside(b, c) && Inside(c, a);
            least = MathF.Min(least, isInside ? Vector3.Distance(point, above) : MathF.Min(ToEdge(a, b), MathF.Min(ToEdge(b, c), ToEdge(c, a))));

            bool Inside(Vector3 from, Vector3 to) => Vector3.Dot(Vector3.Cross(to - from, above - from), normal) >= 0;
        }
        return least;

        // The share along the edge is held between 0 and 1, so the nearest place never lies beyond
        // a corner.
        float ToEdge(Vector3 from, Vector3 to) =>
            Vector3.Distance(point, from + (to - from) * Math.Clamp(Vector3.Dot(point - from, to - from) / Vector3.DistanceSquared(from, to), 0, 1));
    }

    /// <summary>
    /// A tile is a model with a "tile" size. What rises above its ground is also kept as a mesh of
    /// its own in Standing.
    /// </summary>
    [Fact]
    public void ATileOfGroundKeepsWhatStandsOutOfItsPicture()
    {
        Put("Models/Painted.material.xml", """<Material shader="Lit"/>""");
        // The slab's top lies at height 0, and the thin post rises from there to 0.4.
        Put("Models/Meadow.model.xml", """
            <Model tile="4">
              <Part name="Shape">
                <Box at="0 -0.1 0" size="4 0.2 4" color="red"/>
                <Box at="1 0.2 0" size="0.1 0.4 0.1" color="red"/>
              </Part>
            </Model>
            """);
        Assert.Empty(Compile());
        using var host = new Host(new HostSettings { ContentFolder = Compiled("") });
        var ground = Assets.Load<Mesh>("Models/Meadow_Shape")!;
        Assert.Equal(4, ground.TileSize);
        // A width of 0.1 is that of the post alone, so the slab, 4 wide, is not part of Standing.
        Assert.Equal(0.1f, ground.Standing!.Bounds.Extents.X * 2, 0.01f);
        // The whole mesh still has the slab, whose half width is 2.
        Assert.True(ground.Bounds.Extents.X > 1.9f);
    }
}
