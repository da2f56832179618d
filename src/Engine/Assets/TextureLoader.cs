namespace Engine;

[AssetLoader(".png", ".jpg", ".jpeg", ".bmp", ".tga", Parallel = true)]
internal sealed class TextureLoader : AssetLoader<Texture>
{
    protected override Texture Read(AssetFile file) => Decode(file.Bytes, file.ReadAgain, int.MaxValue);

    /// <param name="width">The picture is halved as long as it stays at least so wide.</param>
    public static Texture Decode(byte[] bytes, int width) => Decode(bytes, () => bytes, width);

    private static Texture Decode(byte[] bytes, Func<byte[]?> readAgain, int width)
    {
        var picture = new DecodedPicture(bytes, width);
        return new Texture(picture.Width, picture.Height) { Decoded = picture, ReadAgain = () => readAgain() is { } same ? new DecodedPicture(same, width) : null };
    }
}
