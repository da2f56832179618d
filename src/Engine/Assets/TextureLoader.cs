using StbImageSharp;

namespace Engine;

[AssetLoader(".png", ".jpg", ".jpeg", ".bmp", ".tga", Parallel = true)]
internal sealed class TextureLoader : AssetLoader<Texture>
{
    protected override Texture Read(AssetFile file) => Decode(file.Bytes, file.ReadAgain);

    public static Texture Decode(byte[] bytes) => Decode(bytes, () => bytes);

    private static Texture Decode(byte[] bytes, Func<byte[]?> readAgain)
    {
        var image = Unpack(bytes);
        return new Texture(image.Width, image.Height, image.Data) { ReadAgain = () => readAgain() is { } same ? Unpack(same).Data : null };
    }

    private static ImageResult Unpack(byte[] bytes) => ImageResult.FromMemory(bytes, ColorComponents.RedGreenBlueAlpha);
}
