using StbImageSharp;

namespace Engine;

[AssetLoader(".png", ".jpg", ".jpeg", ".bmp", ".tga", Parallel = true)]
internal sealed class TextureLoader : AssetLoader<Texture>
{
    protected override Texture Read(AssetFile file) => Decode(file.Bytes);

    public static Texture Decode(byte[] bytes)
    {
        var image = ImageResult.FromMemory(bytes, ColorComponents.RedGreenBlueAlpha);
        return new Texture(image.Width, image.Height, image.Data);
    }
}
