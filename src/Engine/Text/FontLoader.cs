/*
 * Reads font assets through FontPack, from their bytes and an open handle.
 */
namespace Engine.Text;

[AssetLoader(FontPack.Extension, Parallel = true)]
internal sealed class FontLoader : AssetLoader<Font>
{
    protected override Font Read(AssetFile file) => FontPack.Read(file.Bytes, file.Open());
}
