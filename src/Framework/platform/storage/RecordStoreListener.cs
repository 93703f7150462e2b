namespace moriv.vanta.io;

/// <summary>To be told of a record that could not be written. The store keeps the listener but never calls it: the failure
/// reaches whoever wrote the record.</summary>
public interface RecordStoreListener
{
    bool OnWriteRecordError(DataOutputStream dos, Exception err);
}
