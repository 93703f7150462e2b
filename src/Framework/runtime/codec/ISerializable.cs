namespace moriv.vanta.util;

/// <summary>Writes its own body, and reads it back into an existing instance.</summary>
public interface ISerializable
{
    void Serialize(OutputStream stream);

    void Deserialize(InputStream stream);
}
