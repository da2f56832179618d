/*
 * Builds a typed array from the elements that SequenceConverter finds in the brackets.
 */
using RTC.Interface;

namespace RTC.Converter;

public sealed class ArrayConverter(ITypeConverter parser) : SequenceConverter(parser)
{
    public override Type Type => ElementType.MakeArrayType();

    public override object ConvertFrom(string regexMatch)
    {
        var elements = Elements(regexMatch);
        // Made from the runtime type; CopyTo then unboxes each element into it.
        var array = Array.CreateInstance(ElementType, elements.Length);
        elements.CopyTo(array, 0);
        return array;
    }
}
