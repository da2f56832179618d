using System.Numerics;
using System.Runtime.InteropServices;

namespace Game;

/// <summary>Keeps the places of joined meshes in the picture of the scene's light in a file. A tool for those who build scenes.</summary>
[Waiting("A tool for who builds scenes.")]
public sealed partial class LightmapUVGenerator : Component
{
    private const string Joined = "RuntimeMeshBatcher";

    public Dictionary<int, Vector2[]> lightmapUVs { get; } = [];

    public void Save(string filePath)
    {
        using var writer = new System.IO.BinaryWriter(File.Create(filePath));
        writer.Write(lightmapUVs.Count);
        foreach (var (key, places) in lightmapUVs)
        {
            writer.Write(key);
            writer.Write(places.Length);
            writer.Write(MemoryMarshal.AsBytes<Vector2>(places));
        }
    }

    public void Load(string filePath)
    {
        using var reader = new System.IO.BinaryReader(File.OpenRead(filePath));
        lightmapUVs.Clear();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var (key, count) = (reader.ReadInt32(), reader.ReadInt32());
            if (count < 0 || count > (reader.BaseStream.Length - reader.BaseStream.Position) / Marshal.SizeOf<Vector2>())
                throw new InvalidDataException($"{filePath} ends within the places of {key}.");
            var places = new Vector2[count];
            reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(places.AsSpan()));
            lightmapUVs[key] = places;
        }
    }

    public void GenerateLightmapUVInfos(SceneObject rootObject)
    {
        foreach (var renderer in rootObject.GetComponentsInChildren<MeshRenderer>(includeInactive: true))
        {
            if (!renderer.Owner.Tag.Contains(Joined) && renderer.Transform.Parent?.Owner.Tag.Contains(Joined) != true) continue;
            (renderer.GetComponent<LightmapUVInfo>().Live() ?? renderer.Owner.AddComponent<LightmapUVInfo>()).GenerateLightmapUV();
        }
    }

    public void RemoveLightmapUVInfos(SceneObject rootObject)
    {
        foreach (var renderer in rootObject.GetComponentsInChildren<MeshRenderer>(includeInactive: true))
            if (renderer.GetComponent<LightmapUVInfo>() is { } info) Destroy(info);
    }
}
