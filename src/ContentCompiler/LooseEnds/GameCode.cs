/*
 * Scans the instructions in the method bodies of the game's assembly and remembers the metadata
 * tokens of classes and fields found there. The constructor does all of this: Read steps through
 * the instructions of a body, and Note and NoteMade decide which tokens go into the shared set.
 * Makes and Fills only look into that set, so they can answer just for types and fields of the
 * same assembly.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace ContentCompiler.LooseEnds;

/// <summary>What the game's code does by itself: which classes it makes or names, and which fields it fills.</summary>
internal sealed class GameCode
{
    /// <summary>Written for each class that templates use; they set all fields alike.</summary>
    private static readonly HashSet<string> s_written = ["SetAuthored", "CopyAuthored"];

    /// <summary>How methods begin that ask for a component instead of making one.</summary>
    private static readonly string[] s_askers = ["Get", "Find", "OfType", "Close"];

    /// <summary>
    /// The value of an OpCode is a signed short, negative for codes of two bytes. The mask turns
    /// the -511 of ceq into 0xFE01, the form that Read puts together.
    /// </summary>
    private static readonly Dictionary<int, OpCode> s_codes = typeof(OpCodes).GetFields().Select(code => (OpCode)code.GetValue(null)!).ToDictionary(code => code.Value & 0xFFFF);

    /// <summary>
    /// Types and fields can share the set, because the top byte of a token names its table.
    /// </summary>
    private readonly HashSet<int> _used = [];
    private readonly MetadataReader _metadata;

    public GameCode(Assembly game)
    {
        using var file = new PEReader(File.OpenRead(game.Location), PEStreamOptions.PrefetchEntireImage);
        // Depends on the file, which is closed when the constructor ends, so nothing may use it
        // later.
        _metadata = file.GetMetadataReader();
        foreach (var handle in _metadata.MethodDefinitions)
        {
            var method = _metadata.GetMethodDefinition(handle);
            // An address of 0 means a method without a body, such as an abstract one.
            if (method.RelativeVirtualAddress != 0 && !s_written.Contains(_metadata.GetString(method.Name))) Read(file.GetMethodBody(method.RelativeVirtualAddress).GetILReader());
        }
    }

    public bool Makes(Type type) => _used.Contains(type.MetadataToken);

    public bool Fills(FieldInfo field) => _used.Contains(field.MetadataToken);

    private void Read(BlobReader code)
    {
        while (code.RemainingBytes > 0)
        {
            int value = code.ReadByte();
            // 0xFE announces a code of two bytes.
            if (value == 0xFE) value = 0xFE00 | code.ReadByte();
            // Each case must step over exactly the bytes of its operand, or the next operand byte
            // would be taken for an instruction.
            switch (s_codes[value].OperandType)
            {
                case OperandType.InlineNone: break;
                case OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar: code.Offset++; break;
                case OperandType.InlineVar: code.Offset += 2; break;
                case OperandType.InlineI8 or OperandType.InlineR: code.Offset += 8; break;
                case OperandType.InlineSwitch:
                    var targets = code.ReadInt32();
                    // A switch holds a count and then four bytes for each target: with 3 targets,
                    // 12 bytes follow the count.
                    code.Offset += 4 * targets;
                    break;
                // The remaining operands have four bytes. Not all are tokens, so Note looks at the
                // kind first.
                case var operand: Note(s_codes[value], operand, code.ReadInt32()); break;
            }
        }
    }

    /// <summary>Notes the classes in <c>AddComponent&lt;T&gt;()</c> and whatever leads there.</summary>
    private void NoteMade(MethodSpecification call)
    {
        var name = call.Method.Kind == HandleKind.MemberReference
            ? _metadata.GetMemberReference((MemberReferenceHandle)call.Method).Name
            : _metadata.GetMethodDefinition((MethodDefinitionHandle)call.Method).Name;
        // GetComponent begins with "Get" and is passed over; AddComponent goes on.
        if (Array.Exists(s_askers, _metadata.GetString(name).StartsWith)) return;
        var signature = _metadata.GetBlobReader(call.Signature);
        signature.ReadSignatureHeader();
        // The signature has a count and then the type arguments. The loop ends at the first that
        // is not a plain class.
        for (var left = signature.ReadCompressedInteger(); left > 0 && signature.ReadCompressedInteger() == (int)SignatureTypeKind.Class; left--)
            _used.Add(MetadataTokens.GetToken(signature.ReadTypeHandle()));
    }

    private void Note(OpCode code, OperandType operand, int token)
    {
        // InlineTok covers typeof. Ldflda counts as filling, since a field can be written through
        // its address; merely reading one with ldfld does not count.
        if (operand == OperandType.InlineTok || code == OpCodes.Stfld || code == OpCodes.Ldflda) _used.Add(token);
        else if (operand == OperandType.InlineMethod && MetadataTokens.EntityHandle(token) is { Kind: HandleKind.MethodSpecification } call)
            NoteMade(_metadata.GetMethodSpecification((MethodSpecificationHandle)call));
    }
}
