namespace Engine;

[AssetLoader(".png", ".jpg", ".jpeg", ".bmp", ".tga", Parallel = true)]
internal sealed class TextureLoader : AssetLoader<Texture>
{
    protected override Texture Read(AssetFile file) => Decode(file.Bytes, file.ReadAgain);

    public static Texture Decode(byte[] bytes) => Decode(bytes, () => bytes);

    private static Texture Decode(byte[] bytes, Func<byte[]?> readAgain)
    {
        var picture = new DecodedPicture(bytes);
        return new Texture(picture.Width, picture.Height) { Decoded = picture, ReadAgain = () => readAgain() is { } same ? new DecodedPicture(same) : null };
    }
}
