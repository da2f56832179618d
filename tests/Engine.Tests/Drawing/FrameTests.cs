/*
 * Tests what a frame draws, in which order and how often, by the names that the recording device
 * notes. The tests cover the sorting and leaving out of things, several cameras, shadows that are
 * kept from frame to frame, simpler meshes and the low quality, and finally post passes, the
 * resolution and allocations. Much of this depends on earlier frames, so each call to DrawFrame is
 * a step of its test, even where its result is not used.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Tests.Drawing;

public sealed class FrameTests : DrawingHost
{
    /// <summary>
    /// The order in which things are placed differs from the one expected, so it cannot pass for
    /// the sorting.
    /// </summary>
    [Fact]
    public void OpaqueThingsComeFirstThenSkyThenTransparentOnesFromFarToNear()
    {
        Camera.Clear = ClearKind.Sky;
        var glass = new Material("Unlit");
        Place("near glass", new Vector3(0, 0, 5), glass);
        Place("far glass", new Vector3(0, 0, 9), glass);
        Place("wall", new Vector3(0, 0, 12));
        Assert.Equal(["wall", "sky", "far glass", "near glass"], DrawFrame());

        // The order outweighs the distance: this one is the farthest away and still comes last.
        Place("front glass", new Vector3(0, 0, 20), glass).Order = 1;
        Assert.Equal("front glass", DrawFrame()[^1]);
    }

    /// <summary>
    /// The materials alternate with the distance, so sorting by distance alone would give 010101.
    /// Which material comes first is left open.
    /// </summary>
    [Fact]
    public void ThingsOfOneMaterialAreDrawnTogether()
    {
        Material[] materials = [new("Lit"), new("Character")];
        for (var i = 0; i < 6; i++) Place($"{i % 2}", new Vector3(0, 0, 5 + i), materials[i % 2]);
        var drawn = string.Concat(DrawFrame());
        Assert.Contains(drawn, (string[])["000111", "111000"]);
    }

    /// <summary>
    /// The near and far props share a layer that ends at 30, so only the one at 10 stays. The
    /// ground is as far away as the far prop, but its layer has no such limit.
    /// </summary>
    [Fact]
    public void MaskDistanceAndFrustumLeaveThingsOut()
    {
        Place("near prop", new Vector3(0, 0, 10), layer: 20);
        Place("far prop", new Vector3(0, 0, 50), layer: 20);
        Place("far ground", new Vector3(0, 0, 50), layer: 19);
        Place("behind", new Vector3(0, 0, -10));
        Place("panel", new Vector3(0, 0, 10), layer: 5);
        Camera.Layers = ~(1 << 5);
        Camera.LayerDistances[20] = 30;
        Assert.Equivalent(new[] { "near prop", "far ground" }, DrawFrame(), strict: true);

        Camera.Layers = 0;
        Assert.Empty(DrawFrame());
    }

    /// <summary>
    /// A later camera that clears the colour of the same target would paint over the earlier
    /// picture, so the earlier camera's work is spared. Clearing only the depth keeps that picture,
    /// and so does a target of its own, as the two cases below show.
    /// </summary>
    [Fact]
    public void OfAPictureThatALaterCameraBeginsAnewNothingIsDrawn()
    {
        Place("title", new Vector3(0, 0, 10), layer: 20);
        Place("stage", new Vector3(0, 0, 10), layer: 19);
        Camera.Layers = 1 << 20;
        var later = new SceneObject("Later").AddComponent<Camera>();
        (later.Depth, later.Layers, later.Clear) = (Camera.Depth + 1, 1 << 19, ClearKind.Color);
        Assert.Equal(["stage"], DrawFrame());

        later.Clear = ClearKind.Depth;
        Assert.Equal(["title", "stage"], DrawFrame());
        later.Clear = ClearKind.Color;
        later.Target = new RenderTexture(8, 8);
        Assert.Equal(["title", "stage"], DrawFrame());
    }

    [Fact]
    public void RenderersTellWhenTheyComeIntoSightAndLeaveIt()
    {
        var calls = new List<string>();
        var renderer = Place("body", new Vector3(0, 0, 10));
        renderer.BecameVisible += () => calls.Add("visible");
        renderer.BecameInvisible += () => calls.Add("invisible");
        DrawFrame();
        // A second frame in sight must not tell it again.
        DrawFrame();
        Assert.True(renderer.Visible);
        renderer.Transform.Position = new Vector3(0, 0, -10);
        DrawFrame();
        renderer.Transform.Position = new Vector3(0, 0, 10);
        DrawFrame();
        // Switching off tells it at once, without another frame.
        renderer.Enabled = false;
        Assert.Equal(["visible", "invisible", "visible", "invisible"], calls);
    }

    [Fact]
    public void WhatIsSwitchedBetweenFramesIsDrawnOnceOrNotAtAll()
    {
        var (back, hidden) = (Place("back", new Vector3(0, 0, 10)), Place("hidden", new Vector3(0, 0, 10)));
        EngineObject.DestroyNow(Place("gone", new Vector3(0, 0, 10)).Owner);
        back.Enabled = hidden.Enabled = false;
        // Off and on again between two frames must not enter it twice in what is drawn.
        back.Enabled = true;
        Assert.Equal(["back"], DrawFrame());
        hidden.Enabled = true;
        // Sorted by name, as both stand at the same distance and their order is not what is
        // tested.
        Assert.Equal(["back", "hidden"], DrawFrame().Order());
    }

    /// <summary>
    /// A light casts shadows here only once it is on the sun's layer, and the quality can still
    /// turn them off. The glass is transparent and adds no shadow of its own.
    /// </summary>
    [Fact]
    public void TheSunOnItsLayerCastsShadowsOfOpaqueThings()
    {
        Place("box", new Vector3(0, 0, 10));
        Place("glass", new Vector3(0, 0, 8), new Material("Unlit"));
        var lamp = new SceneObject("lamp").AddComponent<Light>();
        lamp.Shadows = ShadowKind.Hard;
        Assert.DoesNotContain("shadow", DrawFrame());

        lamp.Owner.Layer = Light.SunLayer;
        Assert.Equal(["shadow", "box", "glass"], DrawFrame());
        DrawQuality.Shadows = ShadowKind.None;
        Assert.Equal(["box", "glass"], DrawFrame());
    }

    /// <summary>
    /// Shadows of resting things are kept and those of moving ones are drawn apart from them. Each
    /// call to Shadows draws a frame and counts the shadows cast in it, so an added or dropped call
    /// shifts the numbers after it.
    /// </summary>
    [Fact]
    public void OnlyWhatMovesCastsItsShadowAnew()
    {
        Place("house", new Vector3(0, 0, 10));
        var cart = Place("cart", new Vector3(2, 0, 10));
        new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>().Shadows = ShadowKind.Hard;
        DrawFrame();
        DrawFrame();
        Assert.Equal(0, Shadows());

        cart.Transform.Position += Vector3.UnitX;
        // The house without the cart, and the cart.
        Assert.Equal(2, Shadows());
        cart.Transform.Position += Vector3.UnitX;
        // The house was already kept without the cart, so only the cart is cast.
        Assert.Equal(1, Shadows());
        // The cart has come to rest and joins the kept shadows, which are cast once more with
        // both. After that there is nothing to do.
        Assert.Equal(2, Shadows());
        Assert.Equal(0, Shadows());

        Camera.Transform.Position += new Vector3(0, 0, 0.2f);
        // A small step of the camera stays within what the kept shadows cover; the larger one
        // below does not.
        Assert.Equal(0, Shadows());
        Camera.Transform.Position += new Vector3(0, 0, 8);
        Assert.Equal(2, Shadows());

        int Shadows() => DrawFrame().Count(name => name == "shadow");
    }

    /// <summary>The player looks at the world again as soon as a page closes.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void ACameraThatRestsForLongKeepsItsShadowsOnlyIfItIsThePlayers(bool isMain, int shadows)
    {
        Place("house", new Vector3(0, 0, 10));
        new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>().Shadows = ShadowKind.Hard;
        Camera.IsMain = isMain;
        DrawFrame();
        DrawFrame();
        Camera.Enabled = false;
        // No camera draws during these frames, so this is time passing in which kept shadows may
        // be given up.
        for (var frame = 0; frame < 1000; frame++) DrawFrame();
        Camera.Enabled = true;
        Assert.Equal(shadows, DrawFrame().Count(name => name == "shadow"));
    }

    /// <summary>
    /// A coarser mesh states by how much it is off, here 0.05 units. At a distance of 5 that would
    /// be seen, at 60 it would not.
    /// </summary>
    [Fact]
    public void AThingIsDrawnAsSimplyAsNobodyCanTell()
    {
        var tree = Place("tree", new Vector3(0, 0, 5));
        tree.Mesh!.Coarser = new Mesh { Name = "rough tree", Error = 0.05f, Bounds = tree.Mesh.Bounds, Triangles = [[0, 1, 2]] };
        Assert.Equal(["tree"], DrawFrame());
        tree.Transform.Position = new Vector3(0, 0, 60);
        Assert.Equal(["rough tree"], DrawFrame());
        // Ten times as large, its faults are, too.
        tree.Transform.LocalScale = new Vector3(10);
        Assert.Equal(["tree"], DrawFrame());
        // Scaled by ten, the fault is 0.5 units. Allowing ten times as much brings back the case
        // before the scaling.
        DrawQuality.Coarseness *= 10;
        Assert.Equal(["rough tree"], DrawFrame());
    }

    [Fact]
    public void PlainerSurfacesAreEnoughSooner()
    {
        var tree = Place("tree", new Vector3(0, 0, 15));
        tree.Mesh!.Coarser = new Mesh { Name = "rough tree", Error = 0.05f, Bounds = tree.Mesh.Bounds, Triangles = [[0, 1, 2]] };
        Assert.Equal(["tree"], DrawFrame());
        // The tree stays where it is: the limit alone makes the same fault of 0.05 pass.
        DrawQuality.TextureLimit = 2;
        Assert.Equal(["rough tree"], DrawFrame());
    }

    [Fact]
    public void TheLowQualityShowsPicturesOfGroundWithWhatStandsOnIt()
    {
        var ground = Place("grass", new Vector3(0, 0, 10), layer: 1);
        ground.Mesh!.TileSize = 4;
        ground.Mesh.Standing = new Mesh { Name = "tufts", Triangles = [[0, 1, 2]] };
        Assert.Equal(["grass"], DrawFrame());

        DrawQuality.Index = 0;
        // The picture of the ground is made in this frame, so only the next one is sure to show
        // it.
        DrawFrame();
        Assert.Equal(["picture of grass", "tufts"], DrawFrame().Order());
        // Marks lie on what is seen, not on the stones below it.
        var mark = new SceneObject("mark").AddComponent<Projector>();
        mark.Material = new Material("Projected");
        Assert.Equal(["picture of grass", "picture of grass", "tufts"], DrawFrame().Order());

        // The light comes from another side of this one, and the pictures in the first light are gone.
        var turned = Place("other", new Vector3(0, 0, 12), layer: 2);
        turned.Transform.EulerAngles = new Vector3(0, 90, 0);
        new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>().Transform.EulerAngles = new Vector3(45, 0, 0);
        // Both things now share one mesh, and with it one list of pictures.
        turned.Mesh = ground.Mesh;
        DrawFrame();
        Assert.Equal(2, DrawFrame().Count(name => name == "tufts"));
        // One for each way the light falls on the ground. A picture left over from the first light
        // would make it three.
        Assert.Equal(2, ground.Mesh.Pictures.Count);
    }

    [Fact]
    public void APlaceThatIsLeftTakesThePicturesOfItsGroundAlong()
    {
        DrawQuality.Index = 0;
        var picture = See();
        // A frame with other things follows, so that what the renderer remembers of the last one
        // is no reason for the picture to live on.
        for (var thing = 0; thing < 4; thing++) Place("elsewhere", new Vector3(0, 0, 10));
        DrawFrame();
        GC.Collect();
        Assert.False(picture.IsAlive);

        // In a method of its own that is not inlined, or a leftover local of the test could keep
        // the ground alive through the collection. The weak reference it returns does not.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference See()
        {
            var ground = Place("grass", new Vector3(0, 0, 10), layer: 1);
            ground.Mesh!.TileSize = 4;
            DrawFrame();
            DrawFrame();
            var seen = new WeakReference(ground.Mesh.Pictures[0]);
            EngineObject.DestroyNow(ground.Owner);
            return seen;
        }
    }

    [Fact]
    public void WhatMovesCastsARoundShadowInTheLowQuality()
    {
        const int Bodies = 8;
        var body = Place("body", new Vector3(0, 0, 10), layer: Bodies);
        body.Owner.AddComponent<RoundShadow>().Body = body;
        new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>().Shadows = ShadowKind.Hard;
        // Names the layers whose things get a round shadow. It has no effect until the quality
        // drops, as the next frame shows.
        DrawQuality.RoundShadowLayers = 1 << Bodies;
        Assert.Equal(["shadow", "body"], DrawFrame());
        DrawQuality.Index = 0;
        Assert.Equal(["body", "RoundShadow"], DrawFrame());
        // The round shadow obeys the same switch as the cast one.
        body.CastsShadows = false;
        Assert.Equal(["body"], DrawFrame());
    }

    /// <summary>
    /// The number of posed vertices tells which form was bent: 4 for the full mesh, 3 for the
    /// simpler one. Drawing the simple form but bending the full one would save little.
    /// </summary>
    [Fact]
    public void ABodyFarAwayIsBentInItsSimplerForm()
    {
        var body = new SceneObject("body").AddComponent<SkinnedMeshRenderer>();
        body.SharedMaterial = new Material("Character");
        body.Mesh = new Mesh
        {
            Name = "body",
            Vertices = [new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0), new(0, -1, 0)],
            Triangles = [[0, 1, 3, 3, 1, 2]],
            Coarser = new Mesh { Name = "rough body", Error = 0.05f, Vertices = [new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0)], Triangles = [[0, 1, 2]] },
        };
        body.Transform.Position = new Vector3(0, 0, 5);
        Assert.Equal(["body"], DrawFrame());
        Assert.Equal(4, body.Posed.Length);
        body.Transform.Position = new Vector3(0, 0, 60);
        Assert.Equal(["rough body"], DrawFrame());
        Assert.Equal(3, body.Posed.Length);
    }

    [Fact]
    public void OneOfManyBodiesIsDrawnMoreSimplyThanWhomThePlayerWatches()
    {
        // The indices are all zero, since only their number counts. It makes the two bodies heavy
        // enough for the low quality to save on one of them.
        const int Many = 70_000;
        for (var x = 0; x < 2; x++)
        {
            var body = new SceneObject("body").AddComponent<SkinnedMeshRenderer>();
            body.SharedMaterial = new Material("Character");
            body.Mesh = new Mesh
            {
                Name = $"body {x}",
                Vertices = [new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0)],
                Triangles = [new int[Many]],
                Coarser = new Mesh { Name = $"rough body {x}", Error = 0.15f, Vertices = [new(-1, -1, 0), new(0, 1, 0), new(1, -1, 0)], Triangles = [[0, 1, 2]] },
            };
            body.Transform.Position = new Vector3(x * 5, 0, 20);
        }
        // The first body stands right here and the other 5 units beside it, so the second is the
        // one to be simplified.
        Camera.Focus = new Vector3(0, 0, 20);
        DrawFrame();
        Assert.Equal(["body 0", "body 1"], DrawFrame().Order());
        DrawQuality.Index = 0;
        Assert.Equal(["body 0", "rough body 1"], DrawFrame().Order());
    }

    [Theory]
    [InlineData("from above", 45, 180, false)]
    [InlineData("up to the horizon", 20, 180, true)]
    [InlineData("from above into a low sun", 45, 0, true)]
    public void TheSkyIsDrawnWhereMoreThanHazeIsSeenOfIt(string looking, float down, float awayFromSun, bool isDrawn)
    {
        // The light falls 10 degrees downwards and towards -z, so the sun stands low on the side
        // of +z. A camera turned by 180 has it at its back, and one turned by 0 looks towards it.
        new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>().Transform.EulerAngles = new Vector3(10, 180, 0);
        Camera.Clear = ClearKind.Sky;
        Camera.Transform.EulerAngles = new Vector3(down, awayFromSun, 0);
        Assert.True(DrawFrame().Contains("sky") == isDrawn, looking);
    }

    /// <summary>
    /// The recorded body comes after the opaque things but before the glass. It is recorded once
    /// and drawn in each frame.
    /// </summary>
    [Fact]
    public void RecordedDrawsRepeatUntilTheyAreRemoved()
    {
        var body = Place("body", new Vector3(0, 0, 10));
        Place("glass", new Vector3(0, 0, 8), new Material("Unlit"));
        var draws = new RecordedDraws();
        draws.Draw(body, new Material("Unlit"));
        Camera.Add(DrawMoment.AfterOpaque, draws);
        Assert.Equal(["body", "body", "glass"], DrawFrame());
        Assert.Equal(["body", "body", "glass"], DrawFrame());
        Camera.Remove(draws);
        Assert.Equal(["body", "glass"], DrawFrame());
    }

    /// <summary>
    /// The first pass works and the second throws, so the picture must reach the window by a plain
    /// copy instead.
    /// </summary>
    [Fact]
    public void AFailingPostPassStillShowsThePicture()
    {
        Camera.Owner.AddComponent<Tint>();
        Camera.Owner.AddComponent<Broken>();
        DrawFrame();
        Assert.Equal(["Composite", "Copy"], Device.Filled);
    }

    [Fact]
    public void LowerResolutionsKeepTheShapeAndAreStretchedOverTheWindow()
    {
        Screen.SetResolution(640, 360);
        Assert.Equal((640, 360), (Screen.Width, Screen.Height));
        // The window is twice as wide and high as the picture, so places in it are halved.
        Assert.Equal(new Vector2(320, 180), Screen.FromWindow(new Vector2(640, 360)));
        DrawFrame();
        Assert.Equal(["Copy"], Device.Filled);
        Screen.SetResolution(1280, 720);
        DrawFrame();
        Assert.Equal(["Copy"], Device.Filled);
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        Camera.Clear = ClearKind.Sky;
        for (var i = 0; i < 50; i++) Place($"{i}", new Vector3(i % 7 - 3, 0, 5 + i));
        var sparks = new SceneObject("sparks").AddComponent<Particles>();
        sparks.Transform.Position = new Vector3(0, 0, 10);
        sparks.StartLifetime = 0.5f;
        sparks.Rate = 100;
        var sun = new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>();
        sun.Shadows = ShadowKind.Hard;
        // Tick does not empty this list as DrawFrame does, so it must hold all 300 frames without
        // growing, or its own growth would be counted.
        Device.Drawn.Capacity = 1 << 17;
        // Lets lists and pools reach their size. Sparks that live half a second at 100 a second
        // settle at about 50.
        for (var i = 0; i < 200; i++) Host.Tick();

        // Counts this thread only; what others allocate does not show.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) Host.Tick();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class Tint : PostPass
    {
        private readonly Material _material = new("Composite");

        protected override void OnPicture(RenderTexture source, RenderTexture? destination) => source.DrawTo(destination, _material);
    }

    private sealed class Broken : PostPass
    {
        protected override void OnPicture(RenderTexture source, RenderTexture? destination) => throw new InvalidOperationException("expected");
    }
}
