/*
 * Draws one skinned renderer a second time through a mirror matrix: the constructor hooks a draw
 * list into the camera, each Update refills it with the current pose, and End unhooks it and
 * destroys material and mesh, so no Update may follow.
 */
using System.Numerics;

namespace Game;

public sealed partial class CharacterUISlot
{
    /// <summary>The mirrored picture of one renderer.</summary>
    private sealed class ReflectInfo
    {
        private readonly SkinnedMeshRenderer _renderer;
        private readonly Material _reflectMaterial;
        private readonly Mesh _reflectMesh = new();
        private readonly RecordedDraws _reflectCb = new();

        /// <param name="material">Its own copy.</param>
        public ReflectInfo(SkinnedMeshRenderer renderer, Material material, Camera camera)
        {
            (_renderer, _reflectMaterial) = (renderer, material);
            camera.Add(DrawMoment.BeforeTransparent, _reflectCb);
        }

        public void Update(in Matrix4x4 mirror)
        {
            // Emptied before the check, so a renderer that is gone or inactive leaves no stale
            // picture behind.
            _reflectCb.Clear();
            if (_renderer == null || !_renderer.ActiveAndEnabled) return;
            _renderer.Bake(_reflectMesh);
            _reflectCb.Draw(_reflectMesh, _renderer.Transform.WorldMatrix * mirror, _reflectMaterial);
        }

        public void End(Camera? camera)
        {
            if (camera) camera.Remove(_reflectCb);
            EngineObject.DestroyNow(_reflectMaterial);
            EngineObject.DestroyNow(_reflectMesh);
        }
    }
}
