/*
 * Leaves fading copies of the body's shape behind as it moves. StartMotionBlur ends any earlier
 * run and starts the Blur routine, which once a frame fades the present afterimages and, when
 * enough time has passed and the root has moved, adds another. An afterimage goes from
 * motionBlurInfos to motionBlurInfoPool when its time is up and back when it is needed again. Both
 * lists last for one run only: ClearMotionBlur destroys what they hold.
 */
using System.Collections;

namespace Game;

// Leaves fading afterimages behind while the character moves.
public partial class MaterialEffector
{
    private static readonly PropertyId OpacityID = "_Opacity";
    private static readonly PropertyId BumpMapID = "_BumpMap";
    private static readonly PropertyId FresnelColorID = "_FresnelColor";

    /// <summary>Oldest first.</summary>
    internal readonly List<MotionBlurInfo> motionBlurInfos = [];

    /// <summary>Faded ones, to be used again in this run.</summary>
    private readonly List<MotionBlurInfo> motionBlurInfoPool = [];

    private Material? motionBlurMaterial;
    private Routine? motionBlurCoroutine;

    /// <summary>The whole character's; tells whether it moved. Pooled models serve one character after another.</summary>
    private Transform? topTransform;

    /// <param name="duration">0 goes on until it is stopped.</param>
    /// <param name="interval">Seconds from one afterimage to the next, at least.</param>
    /// <param name="lifeTime">Seconds in which an afterimage fades.</param>
    public void StartMotionBlur(float duration, float interval, float lifeTime, Color color)
    {
        StopMotionBlur();
        motionBlurMaterial = motionBlurMaterial.Live() ?? Assets.Load<Material>("FXMotionBlur");
        topTransform = Transform.Root;
        // Movement from before the start must not count, or a standing character would leave an
        // afterimage at once.
        topTransform.HasChanged = false;
        if (Renderer && motionBlurMaterial) motionBlurCoroutine = StartRoutine(Blur(duration, interval, lifeTime, color));
    }

    public void StopMotionBlur()
    {
        motionBlurCoroutine?.Stop();
        motionBlurCoroutine = null;
        ClearMotionBlur();
    }

    private IEnumerator Blur(float duration, float interval, float lifeTime, Color color)
    {
        var elapsed = 0f;
        // Starting at a full interval lets the first movement leave an afterimage without a wait.
        var sinceLast = interval;
        while (true)
        {
            yield return null;
            elapsed += Clock.Delta;
            if (duration != 0 && elapsed >= duration) break;
            Fade(lifeTime);
            sinceLast += Clock.Delta;
            // The time runs on while the character stands, and the flag is cleared only when an
            // afterimage is made, so a short move within the interval still leaves one when the
            // interval is over.
            if (sinceLast < interval || topTransform is not { HasChanged: true }) continue;
            AddAfterimage(lifeTime, color);
            sinceLast = 0;
            topTransform.HasChanged = false;
        }
        ClearMotionBlur();
        motionBlurCoroutine = null;
    }

    private void Fade(float lifeTime)
    {
        for (var i = 0; i < motionBlurInfos.Count; i++)
        {
            var image = motionBlurInfos[i];
            image.lifeTime -= Clock.Delta;
            if (image.lifeTime > 0)
            {
                // With a lifeTime of 0.5 and 0.2 left, the opacity is 0.4.
                image.material.Set(OpacityID, image.lifeTime / lifeTime);
                continue;
            }
            image.Detach();
            // Stepping back keeps the entry that slides into this place from being skipped.
            motionBlurInfos.RemoveAt(i--);
            motionBlurInfoPool.Add(image);
        }
    }

    private void AddAfterimage(float lifeTime, Color color)
    {
        var image = TakeAfterimage(color);
        image.material.Set(OpacityID, 1);
        if (Renderer is SkinnedMeshRenderer skin) skin.Bake(image.mesh);
        // The matrix must be set before Attach, which records the draw with it.
        image.localToWorldMatrix = Renderer!.Transform.WorldMatrix;
        image.lifeTime = lifeTime;
        image.Attach(Owner.Layer);
        motionBlurInfos.Add(image);
    }

    private MotionBlurInfo TakeAfterimage(Color color)
    {
        if (motionBlurInfoPool.Count > 0)
        {
            var faded = motionBlurInfoPool[0];
            motionBlurInfoPool.RemoveAt(0);
            // Colour and unbending shape are still right, as the pool never outlives its run;
            // AddAfterimage renews the rest.
            return faded;
        }
        var image = new MotionBlurInfo(new Material(motionBlurMaterial!));
        image.material.Set(BumpMapID, Renderer!.Material.Live()?.GetTexture(BumpMapID));
        image.material.Set(ShrinkID, 0);
        image.material.Set(FresnelColorID, color);
        if (Renderer is MeshRenderer { Mesh: { } still }) CopyShape(still, image.mesh);
        return image;
    }

    /// <summary>What does not bend keeps its shape in all afterimages.</summary>
    private static void CopyShape(Mesh from, Mesh to) =>
        (to.Vertices, to.Normals, to.Uvs, to.Colors, to.Triangles) = (from.Vertices, from.Normals, from.Uvs, from.Colors, from.Triangles);

    private void ClearMotionBlur()
    {
        // Destroy also takes the afterimage off its cameras.
        foreach (var image in motionBlurInfos) image.Destroy();
        foreach (var image in motionBlurInfoPool) image.Destroy();
        motionBlurInfos.Clear();
        motionBlurInfoPool.Clear();
    }
}
