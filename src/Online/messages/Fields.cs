namespace qvm;

/// <summary>A message that carries a result code.</summary>
public interface IReply
{
    int errorCode { get; }
}

/// <summary>One pass over the fields of a message, for writing or for reading, so that the two cannot drift apart. Each operation
/// takes a field's number and its value, and answers the value that the field has from now on.</summary>
public abstract class Fields
{
    // Always written, save a text that is null.
    public int Required(int number, int value) => (int)Integer(number, value, true);

    public long Required(int number, long value) => Integer(number, value, true);

    public string? Required(int number, string? value) => Text(number, value, value is not null);

    // Left out while they hold 0, false or the empty text.
    public int Optional(int number, int value) => (int)Integer(number, value, value != 0);

    public long Optional(int number, long value) => Integer(number, value, value != 0);

    public string Optional(int number, string value) => Text(number, value, !string.IsNullOrEmpty(value))!;

    public bool Optional(int number, bool value) => Integer(number, value ? 1 : 0, value) switch
    {
        0 => false,
        1 => true,
        _ => throw new System.IO.InvalidDataException($"Field {number} is neither true nor false."),
    };

    public abstract double Optional(int number, double value);

    /// <summary>Written unless null. What is read is appended.</summary>
    public abstract byte[]? Bytes(int number, byte[]? value);

    /// <summary>Written unless null. What is read is merged in.</summary>
    public abstract T? Message<T>(int number, T? value, Action<T, Fields> walk) where T : class, new();

    public abstract void Repeated<T>(int number, List<T> list, Action<T, Fields> walk) where T : class, new();

    protected abstract long Integer(int number, long value, bool isPresent);

    protected abstract string? Text(int number, string? value, bool isPresent);
}
