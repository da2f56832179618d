/*
 * Builds a typed list from the elements that SequenceConverter finds in the brackets.
 */
using System.Collections;
using RTC.Interface;

namespace RTC.Converter;

public sealed class ListConverter(ITypeConverter parser) : SequenceConverter(parser)
{
    public override Type Type => typeof(List<>).MakeGenericType(ElementType);

    public override object ConvertFrom(string regexMatch)
    {
        // The element type is known only at run time, hence the non-generic IList.
        var list = (IList)Activator.CreateInstance(Type)!;
        foreach (var element in Elements(regexMatch)) list.Add(element);
        return list;
    }
}
