/*
 * Ties one recorded draw to the camera it was added to. The constructor copies the material and
 * registers the draw, so whoever drops an instance must call End to undo both.
 */
namespace Game;

public sealed partial class FxAddPassEffect
{
    /// <summary>One part of a body as one camera draws it again. The material is its own.</summary>
    private sealed class RenderInfo
    {
        private readonly RecordedDraws _draws = new();

        public RenderInfo(SkinnedMeshRenderer renderer, Camera camera, Material material, int part, DrawMoment moment)
        {
            (Renderer, Camera, Material) = (renderer, camera, new Material(material));
            _draws.Draw(renderer, Material, part);
            camera.Add(moment, _draws);
        }

        public SkinnedMeshRenderer Renderer { get; }

        public Camera Camera { get; }

        public Material Material { get; }

        public bool IsSeen => Camera.Live() is { ActiveAndEnabled: true } && Renderer.Live() is { ActiveAndEnabled: true };

        public void End()
        {
            // The camera may be gone before this, but the material copy has to be destroyed either
            // way.
            if (Camera) Camera.Remove(_draws);
            EngineObject.Destroy(Material);
        }
    }
}
