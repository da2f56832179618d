/*
 * Turns the text between two brackets into a Tag, or refuses it. TryRead cuts off a leading slash,
 * splits name from value, checks the kind against the allowed tags and hands the value to the
 * reader for that kind. It leaves Start, End and Valid at their defaults.
 */
using Maths;

namespace Engine.Text;

/// <summary>Reads what stands between the brackets of a tag.</summary>
internal static class TagReader
{
    public static bool TryRead(ReadOnlySpan<char> inside, Tags allowed, out Tag tag)
    {
        tag = default;
        tag.Closes = inside.StartsWith("/");
        if (tag.Closes) inside = inside[1..];
        // The separator stays with the value: "link=shop" gives the name "link" and the rest
        // "=shop", so the readers below can insist on the "=".
        var split = inside.IndexOfAny('=', ' ');
        var name = split < 0 ? inside : inside[..split];
        var rest = split < 0 ? default : inside[split..];
        // An unknown name may still be a short colour such as "#FF0000", but only where all tags
        // are allowed.
        if (!TryGetKind(name, out tag.Kind)) return allowed == Tags.All && TryReadShortColor(inside, ref tag);
        if (allowed == Tags.Chat && tag.Kind is not (TagKind.Verbatim or TagKind.Sprite)) return false;
        // A closing tag carries no value, and breaks and sprites have no closing form.
        if (tag.Closes) return rest.IsEmpty && tag.Kind is not (TagKind.Break or TagKind.Sprite);
        return tag.Kind switch
        {
            TagKind.Color => rest.StartsWith("=") && TryReadColor(rest[1..], ref tag),
            TagKind.Link => rest.StartsWith("=") && SetLink(rest[1..], ref tag),
            TagKind.Sprite => TryFindSprite(rest, ref tag),
            _ => rest.Trim().IsEmpty,
        };
    }

    private static bool TryGetKind(ReadOnlySpan<char> name, out TagKind kind)
    {
        // Names must match in case, unlike the colour names in NamedColors.
        kind = name switch
        {
            "color" => TagKind.Color,
            "b" => TagKind.Bold,
            "link" => TagKind.Link,
            "noparse" => TagKind.Verbatim,
            "br" or "br/" => TagKind.Break,
            "sprite" => TagKind.Sprite,
            _ => (TagKind)255,
        };
        return kind != (TagKind)255;
    }

    /// <summary>"&lt;#RRGGBB&gt;" is short for a colour tag.</summary>
    private static bool TryReadShortColor(ReadOnlySpan<char> inside, ref Tag tag)
    {
        tag.Kind = TagKind.Color;
        // The "#" is passed on with the digits; the table of NamedColors has no such key, so
        // ColorNames has to read it.
        return !tag.Closes && inside.StartsWith("#") && TryReadColor(inside, ref tag);
    }

    private static bool TryReadColor(ReadOnlySpan<char> value, ref Tag tag)
    {
        if (!NamedColors.TryRead(value, out var color)) return false;
        tag.Color = color.ToBytes();
        return true;
    }

    private static bool SetLink(ReadOnlySpan<char> value, ref Tag tag)
    {
        tag.Link = value.Trim('"').ToString();
        return true;
    }

    /// <summary>"=7", or an atlas and a sprite's name in it.</summary>
    private static bool TryFindSprite(ReadOnlySpan<char> rest, ref Tag tag)
    {
        if (!rest.StartsWith("=")) return false;
        var name = rest.IndexOf(" name=");
        // " name=" is six characters long, so the sprite's name begins at name + 6 and the atlas
        // lies between the "=" and that point.
        tag.Sprite = name >= 0
            ? InlineSprites.Find(rest[1..name].Trim('"').ToString(), rest[(name + 6)..].Trim('"').ToString())
            : int.TryParse(rest[1..], out var number) ? InlineSprites.Find(number) : null;
        return tag.Sprite == true;
    }
}
