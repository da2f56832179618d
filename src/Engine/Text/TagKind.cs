/*
 * Kinds of tag; TagReader uses 255 for unknown names, so keep it free.
 */
namespace Engine.Text;

internal enum TagKind : byte
{
    Color,
    Bold,
    Link,
    Verbatim,
    Break,
    Sprite,
}
